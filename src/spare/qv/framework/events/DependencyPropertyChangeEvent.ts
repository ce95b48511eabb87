/** A property of an object has changed. */
export class DependencyPropertyChangeEvent {
  static readonly CHANGE = 'qv.framework.events::DependencyPropertyChangeEvent::CHANGE';
  readonly type = DependencyPropertyChangeEvent.CHANGE;

  constructor(
    readonly propertyName: string,
    readonly propertyOldValue: unknown,
    readonly propertyNewValue: unknown,
  ) {}
}
