/** An object with named values that tells its listeners when one of them changes. */
import { DependencyPropertyChangeEvent } from '#game/spare/qv/framework/events/DependencyPropertyChangeEvent';
import { Dict } from './Dict';
import { DispatcherObject } from './DispatcherObject';

export class DependencyObject extends DispatcherObject {
  /** Whether anything was ever set. */
  hasSet = false;
  private readonly prop = new Dict<string, unknown>();

  /** The caller knows the type. The default stands in for a value that is absent, not for an empty one. */
  GET<Value>(key: string, defaultValue?: Value): Value | undefined {
    return this.prop.containsKey(key) ? (this.prop.get(key) as Value) : defaultValue;
  }

  /** Whether it was a change. */
  SET(key: string, value: unknown): boolean {
    this.hasSet = true;
    const oldValue = this.prop.get(key);
    const isChanged = this.prop.set(key, value);
    if (isChanged) this.dispatchEvent(new DependencyPropertyChangeEvent(key, oldValue, value));
    return isChanged;
  }
}
