/** A tree whose nodes have keys: the states of a module. */
export class Node {
  readonly children: Node[] = [];
  parent: Node | undefined;

  constructor(readonly key: string) {
    if (!key) throw new Error('未定义节点标识');
    if (/[/\\]/.test(key)) throw new Error('节点标识中不允许/和\\');
  }

  add(child: Node): void {
    child.parent = this;
    this.children.push(child);
  }

  /** From the root down to this node. */
  getParents(): Node[] {
    return [...(this.parent?.getParents() ?? []), this];
  }

  get path(): string {
    return this.getParents()
      .map(node => `/${node.key}`)
      .join('');
  }
}
