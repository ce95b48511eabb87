/** A node of a tree: a list of its children, with a key. Take it out of its parent before you add it to another. */

import { StringUtils } from '#game/spare/qv/framework/utils/StringUtils';
import * as NodeUtils from '../utils/NodeUtils';
import { List } from './List';
import { NodeEnumerator } from './NodeEnumerator';

export class Node extends List<Node> {
  data: unknown;
  private holder: Node | undefined;

  /** Siblings may share a key. */
  constructor(readonly key: string) {
    super();
    NodeUtils.checkKey(key);
  }

  get parent(): Node | undefined {
    return this.holder;
  }

  get root(): Node {
    return NodeUtils.getRoot(this);
  }

  get level(): number {
    return NodeUtils.getLevel(this);
  }

  get path(): string {
    return NodeUtils.getPath<Node>(this, '/');
  }

  get firstChild(): Node | undefined {
    return NodeUtils.getFirstChild(this);
  }

  get first(): Node | undefined {
    return NodeUtils.getFirst(this);
  }

  get last(): Node | undefined {
    return NodeUtils.getLast(this);
  }

  get previous(): Node | undefined {
    return NodeUtils.getPrevious(this);
  }

  get next(): Node | undefined {
    return NodeUtils.getNext(this);
  }

  override add(item: Node, noEvent = false): Node {
    item.holder = this;
    return super.add(item, noEvent);
  }

  override insert(index: number, item: Node, noEvent = false): Node {
    super.insert(index, item, noEvent);
    item.holder = this;
    return item;
  }

  override remove(item: Node, noEvent = false): Node | undefined {
    const removed = super.remove(item, noEvent);
    if (removed) removed.holder = undefined;
    return removed;
  }

  override removeAt(index: number, noEvent = false): Node {
    const removed = super.removeAt(index, noEvent);
    removed.holder = undefined;
    return removed;
  }

  override clear(noEvent = false): Node[] {
    for (const child of this.items) child.holder = undefined;
    return super.clear(noEvent);
  }

  /** All nodes that a path names: "/root/child" from the root, "child/grandchild" from here. */
  getNodes(path: string): Node[] {
    return NodeUtils.getNodes(this, path);
  }

  getNode(path: string): Node | undefined {
    return this.getNodes(path)[0];
  }

  getNodeByKey(key: string): Node | undefined {
    return NodeUtils.getNodeByKey(this, key);
  }

  getNodeEnumerator(): NodeEnumerator {
    return new NodeEnumerator(this);
  }

  /** Keys and structure, without the data. */
  override clone(): Node {
    const copy = new Node(this.key);
    for (const child of this.items) copy.add(child.clone());
    return copy;
  }

  override toValueString(): string {
    return this.path;
  }

  /** The whole branch, a line a node. */
  toTreeString(): string {
    const lines: string[] = [];
    for (const at = this.getNodeEnumerator(); !at.isEnd; at.moveNext())
      lines.push(StringUtils.repeat('    ', at.current.level) + at.current);
    return lines.join('\r');
  }
}
