/** Somebody made a second one of what there is only one of. */
export class SingletonError extends Error {
  constructor() {
    super('此类被设计为单例模式, 不能创建多个实例');
  }
}
