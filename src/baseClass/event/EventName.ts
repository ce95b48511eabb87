/** The name of an event on the bus. Its type says what travels with it, so that no listener expects something else. */
export type EventName<Fact = void> = string & { readonly carries?: Fact };

export const event = <Fact = void>(name: string): EventName<Fact> => name as EventName<Fact>;
