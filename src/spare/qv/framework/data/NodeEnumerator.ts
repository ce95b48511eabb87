/** Walks through a whole branch: every node before its children, and they before its next sibling. */

import type { Node } from '#game/spare/qv/framework/data/Node';
import type { Enumerator } from '#game/spare/qv/framework/utils/forEach';

/**
 * Holds one current node and derives the next from the tree's own links: first child, else the
 * next sibling of the node or of its nearest ancestor that has one. Check `isEnd` before
 * `current`, which throws past the end.
 */
export class NodeEnumerator implements Enumerator<Node> {
  private currentNode: Node | undefined;

  constructor(private readonly sourceNode: Node) {
    this.reset();
  }

  get isEnd(): boolean {
    return this.currentNode === undefined;
  }

  get current(): Node {
    if (!this.currentNode) throw new Error('There is no node after the last one.');
    return this.currentNode;
  }

  reset(): void {
    this.currentNode = this.sourceNode;
  }

  moveNext(): void {
    this.currentNode = this.currentNode?.firstChild ?? this.afterBranch(this.currentNode);
  }

  private afterBranch(node: Node | undefined): Node | undefined {
    // Tested before `next`, so the walk never strays to siblings of the node it started from.
    if (!node || node === this.sourceNode) return undefined;
    return node.next ?? this.afterBranch(node.parent);
  }
}
