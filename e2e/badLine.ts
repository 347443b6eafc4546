/*
 * Relays raw TCP data between the app and the back-end, and goes silent on a cut. Flags shared by
 * all connections say whether the line is cut or restored, while each connection remembers for
 * itself that it is dead.
 */
import { once } from 'node:events';
import { connect, createServer } from 'node:net';

/**
 * A line to the back-end that dies at the first request for `path`: whatever waits for a reply then gets none, and no
 * error either. `restore` lets new connections through.
 */
export const openBadLine = async (backEnd: string, path: string) => {
  const { hostname, port } = new URL(backEnd);
  const connections = new Set<{ isWaiting: boolean; close: () => void }>();
  let isCut = false;
  let isRestored = false;
  let whenCut!: () => void;
  const cut = new Promise<void>((resolve) => (whenCut = resolve));

  const line = createServer((app) => {
    const server = connect(Number(port), hostname);
    const close = () => [app, server].forEach((socket) => socket.destroy());
    const connection = { isWaiting: false, close };
    // Never goes back to false: a connection opened during the cut stays mute even after
    // `restore`.
    let isDead = isCut;
    connections.add(connection);
    for (const socket of [app, server]) socket.on('error', close).on('close', close);

    app.on('data', (data) => {
      connection.isWaiting = true;
      if (data.includes(path) && !isCut && !isRestored) {
        isCut = true;
        // Idle connections are closed, while those awaiting a reply stay open and silent. The one
        // that brought this request was marked as waiting above, so it stays open too.
        for (const { isWaiting, close: end } of connections) if (!isWaiting) end();
        whenCut();
      }
      // Set before the write, so the request that causes the cut never reaches the back-end.
      isDead ||= isCut;
      if (!isDead) server.write(data);
    });
    server.on('data', (data) => {
      isDead ||= isCut;
      if (isDead) return;
      connection.isWaiting = false;
      app.write(data);
    });
  });
  line.listen(0, '127.0.0.1');
  await once(line, 'listening');

  return {
    address: `http://127.0.0.1:${(line.address() as { port: number }).port}`,
    cut,
    restore() {
      isCut = false;
      isRestored = true;
    },
    close() {
      for (const connection of connections) connection.close();
      line.close();
    },
  };
};
