/** The messaging service, which sends pushes to players by their id. */
export type Xtremepush = { setUser: (id: string) => void };
