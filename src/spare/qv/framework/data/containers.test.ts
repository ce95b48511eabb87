/*
 * Checks the data containers: which events a list sends, when a property counts as changed, how a
 * dictionary keeps order, how a queue empties and how an object takes over fields. The list cases
 * go through `told`, which runs one action on a fresh list and collects its events, its return
 * value and what remains. The other tests call their containers directly.
 */
import { expect, test } from 'vitest';
import { DependencyCollectionChangeEvent as Change } from '#game/spare/qv/framework/events/DependencyCollectionChangeEvent';
import { DependencyPropertyChangeEvent } from '#game/spare/qv/framework/events/DependencyPropertyChangeEvent';
import { forEach } from '#game/spare/qv/framework/utils/forEach';
import { DependencyObject } from './DependencyObject';
import { Dict } from './Dict';
import { DispatcherObject } from './DispatcherObject';
import { List } from './List';
import { Queue } from './Queue';

/** What a list says while something is done to "abc": the change, its place, the old item, and what the list held. */
function told(act: (list: List<string>) => unknown): { told: string[]; given: unknown; left: string } {
  // Filled before anybody listens, so the three initial adds are not heard.
  const list = new List(['a', 'b', 'c']);
  const heard: string[] = [];
  // An event type has three parts joined by `::`, and the third is the short name, such as ADD.
  // The content is written down while the event is being sent, so it shows whether the list had
  // changed by then: CLEAR still sees a,b,c, REMOVE no longer sees the item.
  const hear = ({ type, index, oldValue = '', collection }: Change<string>): void =>
    void heard.push(`${type.split('::')[2]} ${index}${oldValue} in ${collection.toValueString()}`);
  for (const type of [Change.ADD, Change.REMOVE, Change.CLEAR, Change.CHANGE])
    list.addEventListener(type, heard, hear);
  const given = act(list);
  return { told: heard, given, left: list.toValueString() };
}

test.each<[string, (list: List<string>) => unknown, string[], unknown, string]>([
  ['add', list => list.add('d'), ['ADD 3 in a,b,c,d'], 'd', 'a,b,c,d'],
  ['add quietly', list => list.add('d', true), [], 'd', 'a,b,c,d'],
  ['remove', list => list.remove('b'), ['REMOVE 1b in a,c'], 'b', 'a,c'],
  ['remove a stranger', list => list.remove('x'), [], undefined, 'a,b,c'],
  ['clear', list => list.clear(), ['CLEAR 0 in a,b,c'], ['a', 'b', 'c'], ''],
  ['set', list => list.set(1, 'x'), ['CHANGE 1b in a,x,c'], undefined, 'a,x,c'],
  ['set the same', list => list.set(1, 'b'), [], undefined, 'a,b,c'],
  ['insert', list => list.insert(0, 'x'), ['ADD 0 in x,a,b,c'], 'x', 'x,a,b,c'],
  ['removeAt', list => list.removeAt(2), ['REMOVE 2c in a,b'], 'c', 'a,b'],
])('a list tells of "%s"', (_name, act, heard, given, left) => {
  expect(told(act)).toEqual({ told: heard, given, left });
});

test('a property tells of a real change, and an empty value is a value', () => {
  const object = new DependencyObject();
  const heard: unknown[] = [];
  object.addEventListener(
    DependencyPropertyChangeEvent.CHANGE,
    heard,
    (event: DependencyPropertyChangeEvent) =>
      heard.push([event.propertyName, event.propertyOldValue, event.propertyNewValue]),
  );
  expect([object.GET('a', 7), object.hasSet]).toEqual([7, false]);
  // The second 1 equals the held value and is no change; the empty text differs from 1 and is one.
  expect([1, 1, ''].map(value => object.SET('a', value))).toEqual([true, false, true]);
  // The key is present, so the default of 7 is not used even though the value is empty.
  expect(object.GET('a', 7)).toBe('');
  expect(heard).toEqual([
    ['a', undefined, 1],
    ['a', 1, ''],
  ]);
});

test('a dictionary keeps its keys in order and one value for each', () => {
  const dict = new Dict<string, number | undefined>();
  // An absent key already reads as `undefined`, so nothing is stored and 'none' must be missing
  // from the keys below.
  expect(dict.set('none', undefined)).toBe(false);
  // The second 'a' overwrites 0 with 2 and keeps its first place, which leaves a, b, c with 2, 1,
  // 3.
  for (const [place, key] of ['a', 'b', 'a', 'c'].entries()) dict.set(key, place);
  dict.remove('b');
  dict.remove('nobody');
  const seen: unknown[] = [];
  forEach(dict, value => seen.push(value));
  expect([dict.keys, seen, dict.find(3), dict.get('b')]).toEqual([['a', 'c'], [2, 3], 'c', undefined]);
  const copy = dict.clone();
  dict.clear();
  // The copy has its own lists, so clearing the original leaves its two entries alone.
  expect([copy.count, dict.getEnumerator().isEnd]).toEqual([2, true]);
});

test('a queue gives first what came first', () => {
  const queue = new Queue(['x']);
  // The entries are evaluated from left to right: `add` reports two items, `remove` takes 'x', and
  // 'y' is then the only one left.
  expect([queue.add('y'), queue.remove(), queue.front, queue.count]).toEqual([2, 'x', 'y', 1]);
  expect([queue.clear(), queue.remove()]).toEqual([['y'], undefined]);
  const target = ['1', '2', '3'];
  // Writing starts at index 1, so '1' survives while '2' and '3' are overwritten; the 2 is the
  // number of items copied.
  expect([new Queue(['a', 'b']).copyTo(target, 1), target]).toEqual([2, ['1', 'a', 'b']]);
});

test('an object takes over the fields it has, and goes on after one that refuses', () => {
  class Lamp extends DispatcherObject {
    colour = 'white';
    power = 1;
    size = 1;
    f_power(): void {
      throw new Error('no');
    }
    f_size(size: number): void {
      this.size = size * 2;
    }
  }
  // `f_power` throws, so `power` stays 1 and the loop goes on; `f_size` doubles 4 to 8; `colour`
  // has no method and is assigned directly; `weight` is no field of the lamp and is skipped.
  const lamp = new Lamp().fromObject({ power: 9, size: 4, colour: 'red', weight: 3 });
  expect(lamp).toMatchObject({ power: 1, size: 8, colour: 'red' });
  expect(lamp).not.toHaveProperty('weight');
  expect([String(lamp), new Lamp().fromObject(undefined)]).toEqual(['[]', undefined]);
});
