/** What states and nodes have in common: a key, and a parent. Functions, so that a state takes only what it needs. */

export function checkKey(key: string): void {
  if (!key) throw new Error('未定义节点标识');
  if (/[/\\]/.test(key)) throw new Error('节点标识中不允许/和\\');
}

/** From the root down to the node. */
export function getParents<Kind extends { parent?: Kind }>(node: Kind): Kind[] {
  return node.parent ? [...getParents(node.parent), node] : [node];
}

export function getPath<Kind extends { key: string; parent?: Kind }>(node: Kind, separator = '\\'): string {
  return getParents(node)
    .map(one => separator + one.key)
    .join('');
}
