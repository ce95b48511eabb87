/** Questions about a tree of keyed nodes. */
import { getParents } from '#game/qv/framework/utils/NodeUtils';
import type { Node } from '../data/Node';
import { NodeEnumerator } from '../data/NodeEnumerator';

export * from '#game/qv/framework/utils/NodeUtils';

/** A root is at level 0. */
export const getLevel = (node: Node): number => getParents(node).length - 1;

export const getRoot = (node: Node): Node => getParents(node)[0];

export const getFirstChild = (node: Node): Node | undefined => node.list[0];

/** These four count among the siblings, including the node itself. */
export const getFirst = (node: Node): Node | undefined => node.parent?.list[0];

export const getLast = (node: Node): Node | undefined => node.parent?.list.at(-1);

export const getNext = (node: Node): Node | undefined => node.parent?.list[node.parent.indexOf(node) + 1];

export const getPrevious = (node: Node): Node | undefined => node.parent?.list[node.parent.indexOf(node) - 1];

/** The first one in the whole branch, which begins with the node itself. */
export function getNodeByKey(node: Node, key: string): Node | undefined {
  for (const at = new NodeEnumerator(node); !at.isEnd; at.moveNext()) {
    if (at.current.key === key) return at.current;
  }
  return undefined;
}

export const getNodesByKeyFromCurrentLevel = (node: Node, key: string): Node[] =>
  node.list.filter(child => child.key === key);

export const getNodeByKeyFromCurrentLevel = (node: Node, key: string): Node | undefined =>
  getNodesByKeyFromCurrentLevel(node, key)[0];

/** A path that begins with the separator begins at the root, which it names; any other begins below the node. */
export function getNodes(node: Node, path: string, separator = '/'): Node[] {
  const keys = path.split(separator);
  const isAbsolute = keys[0] === '';
  const [last = '', ...between] = keys.slice(isAbsolute ? 2 : 0).reverse();
  let at: Node | undefined = isAbsolute ? getRoot(node) : node;
  for (const key of between.reverse()) at = at && getNodeByKeyFromCurrentLevel(at, key);
  return at ? getNodesByKeyFromCurrentLevel(at, last) : [];
}

/** The deepest node above both; each counts as being above itself. */
export function getParentNode(node1: Node, node2: Node): Node | undefined {
  const others = getParents(node2);
  return getParents(node1)
    .filter(node => others.includes(node))
    .at(-1);
}

/** From the ancestor down to the node; empty when it is none. */
export function getRoad(node: Node, ancestor: Node): Node[] {
  const parents = getParents(node);
  const start = parents.indexOf(ancestor);
  return start < 0 ? [] : parents.slice(start);
}

export const isParentNode = (child?: Node, parent?: Node): boolean =>
  child !== undefined && parent !== undefined && child !== parent && getParents(child).includes(parent);
