/** Thrown when a second instance is made of a class that allows only one. */
export class SingletonError extends Error {
  constructor() {
    super('此类被设计为单例模式, 不能创建多个实例');
  }
}
