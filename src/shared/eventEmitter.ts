type Handler<Data> = (data: Data) => void;

/** Named events, delivered at once and in the order of registration. */
export const makeEventEmitter = <Events extends object>() => {
  const handlers = new Map<keyof Events, Handler<never>[]>();
  const emitter = {
    on<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>) {
      handlers.set(name, [...(handlers.get(name) ?? []), handler]);
    },
    once<Name extends keyof Events>(name: Name, handler: Handler<Events[Name]>) {
      const first = (data: Events[Name]) => {
        emitter.off(name, first);
        handler(data);
      };
      emitter.on(name, first);
    },
    /** Removes the handler, or all of that name. */
    off<Name extends keyof Events>(name: Name, handler?: Handler<Events[Name]>) {
      handlers.set(name, handler ? (handlers.get(name) ?? []).filter((other) => other !== handler) : []);
    },
    emit<Name extends keyof Events>(name: Name, data: Events[Name]) {
      for (const handler of handlers.get(name) ?? []) (handler as Handler<Events[Name]>)(data);
    },
  };
  return emitter;
};
