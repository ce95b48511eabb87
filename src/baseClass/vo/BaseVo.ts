/** The base of the value records, which fill themselves from plain ones. */
export class BaseVo {
  private _dataSource: object | undefined;

  get dataSource(): object | undefined {
    return this._dataSource;
  }

  /** Copies the fields that both have; numbers stay numbers. */
  set dataSource(record: object | undefined) {
    this._dataSource = record;
    if (!record) return;
    const fields = this as unknown as Record<string, unknown>;
    for (const [name, value] of Object.entries(record)) {
      if (name === '_dataSource' || !Object.hasOwn(this, name)) continue;
      fields[name] = typeof fields[name] === 'number' ? Number(value) : value;
    }
  }
}
