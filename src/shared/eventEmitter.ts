/**
 * Keeps a list of handlers for each event name. Lists are replaced, not changed in place, so a
 * running emit finishes the list it began with, and handlers added or removed meanwhile count from
 * the next emit.
 */
type Handler<Data> = (data: Data) => void;
type Entry = { handler: Handler<never>; isOnce?: boolean };

/** A typed event emitter. Handlers run synchronously, in the order of registration. */
export const makeEventEmitter = <Events extends object>() => {
  const entries = new Map<keyof Events, Entry[]>();
  const of = (name: keyof Events) => entries.get(name) ?? [];

  return {
    on<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>) {
      entries.set(name, [...of(name), { handler }]);
    },
    once<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>) {
      entries.set(name, [...of(name), { handler, isOnce: true }]);
    },
    /** Removes the handler, or all of that name. */
    off<Name extends keyof Events>(name: Name, handler?: Handler<Events[Name]>) {
      // Drops each entry with this function, whether it came from `on` or `once`.
      entries.set(name, handler ? of(name).filter((entry) => entry.handler !== handler) : []);
    },
    emit<Name extends keyof Events>(name: Name, data: Events[Name]) {
      for (const entry of of(name)) {
        // Removed before the call, so a one-time handler that emits the same name does not run
        // itself again.
        if (entry.isOnce)
          entries.set(
            name,
            of(name).filter((other) => other !== entry),
          );
        (entry.handler as Handler<Events[Name]>)(data);
      }
    },
  };
};
