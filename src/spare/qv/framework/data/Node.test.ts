/*
 * Checks path lookup, neighbours, ancestors, printing, removal and key rules on a small tree of
 * `Node`s. Before each test the tree is built anew: `empty` holds `a` and `b`, and `b` holds `c`.
 * `add` and `insert` are both used, so both must set the parent.
 */
import { beforeEach, expect, test } from 'vitest';
import * as NodeUtils from '../utils/NodeUtils';
import { Node } from './Node';

let empty: Node;
let a: Node;
let b: Node;
let c: Node;

beforeEach(() => {
  [empty, a, b, c] = ['empty', 'a', 'b', 'c'].map(key => new Node(key));
  empty.add(a);
  b.add(c);
  empty.insert(1, b);
});

test.each<[string, () => unknown, () => unknown]>([
  ['an absolute path', () => a.getNodes('/empty/b/c'), () => [c]],
  ['a path from here', () => empty.getNodes('b/c'), () => [c]],
  ['a path through nobody', () => empty.getNodes('/empty/x/c'), () => []],
  ['the root, which no path finds', () => c.getNodes('/empty'), () => []],
  ['a path that ends open', () => empty.getNodes('b/'), () => []],
  ['a key somewhere below', () => empty.getNodeByKey('c'), () => c],
  ['a key beside the branch', () => a.getNodeByKey('c'), () => undefined],
  ['who is above both', () => NodeUtils.getParentNode(c, a), () => empty],
  ['a parent above itself and its child', () => NodeUtils.getParentNode(b, c), () => b],
  ['strangers', () => NodeUtils.getParentNode(c, new Node('x')), () => undefined],
  ['the way down', () => NodeUtils.getRoad(c, empty), () => [empty, b, c]],
  ['no way', () => NodeUtils.getRoad(c, a), () => []],
  [
    'its neighbours',
    () => [a.next, a.previous, b.first, c.next, a.last],
    () => [b, undefined, a, undefined, b],
  ],
  ['ancestors', () => [c, empty, b].map(node => NodeUtils.isParentNode(node, b)), () => [true, false, false]],
])('a tree answers for %s', (_name, ask, answer) => {
  // The expected values are functions too, because the table is built before `beforeEach` has made
  // the nodes.
  expect(ask()).toEqual(answer());
});

test('a node names its way from the root, and the whole branch can be written down', () => {
  // `c` has two nodes above it, so its level is 2, and the printed tree indents it by two times
  // four spaces.
  expect([c.level, c.root, String(c)]).toEqual([2, empty, '[ /empty/b/c]']);
  expect(empty.toTreeString().split('\r')).toEqual([
    '[ /empty]',
    '    [ /empty/a]',
    '    [ /empty/b]',
    '        [ /empty/b/c]',
  ]);
});

test('who is taken out has no parent; a stranger keeps its own', () => {
  // `c` is no child of `a`, so nothing is removed and its parent must stay `b`.
  expect(a.remove(c)).toBeUndefined();
  expect(c.parent).toBe(b);
  // Copied before the tree is taken apart; the copy has nodes of its own and still finds `c` at
  // the end.
  const copy = empty.clone();
  // The entries run in order: `c` leaves `b`, `a` leaves `empty`, and `clear` then gives back just
  // `b`.
  const gone = [b.removeAt(0), empty.remove(a), ...empty.clear()];
  expect(gone.map(node => node?.parent)).toEqual([undefined, undefined, undefined]);
  expect(copy.getNode('b/c')?.path).toBe('/empty/b/c');
});

test.each(['', 'a/b', 'a\\b'])('%j is no key', key => {
  expect(() => new Node(key)).toThrow('节点标识');
  expect(new Node('a.b').key).toBe('a.b');
});
