/** Walks through the values of a dictionary, in the order of their keys. */
import { CollectionEnumerator } from './CollectionEnumerator';
import type { Dict } from './Dict';

export class DictEnumerator<Value> extends CollectionEnumerator<Value> {
  constructor(sourceDict: Dict<unknown, Value>) {
    super(sourceDict.values);
  }
}
