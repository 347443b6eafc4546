import { chmod, mkdirSync, renameSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import path from 'node:path';
import { OTHER_FOLDER } from './otherFolder.js';

const { PORT = '4000' } = process.env;

/**
 * A back-end listens on this socket in its data folder for as long as it runs. A written process id would outlive a
 * killed back-end. Here the system knows whether anybody listens, after a reboot and from another container too.
 */
const SOCKET = 'back-end.sock';

/** Runs a step inside the folder, because a socket's path may have only some 100 characters. */
const inside = (folder, step) => {
  const before = process.cwd();
  process.chdir(folder);
  try {
    return step();
  } finally {
    process.chdir(before);
  }
};

const isAnswered = (folder, socket) =>
  new Promise((resolve) => {
    const line = inside(folder, () => connect(socket));
    line.once('error', () => resolve(false));
    line.once('connect', () => {
      line.destroy();
      resolve(true);
    });
  });

/** Resolves to false if the socket's file exists. A disk without sockets can't be claimed, but is no reason to stop. */
const listen = (folder) =>
  new Promise((resolve) => {
    const server = createServer((line) => line.destroy()).unref();
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    inside(folder, () =>
      server.listen(SOCKET, () => {
        // For all users: one may start a back-end beside that of root. A folder shared with a container may refuse it.
        chmod(path.join(folder, SOCKET), 0o777, () => resolve(true));
      }),
    );
  });

/** Removes the socket's file, which outlives its back-end, if nobody listens there any more. */
const removeOld = async (folder) => {
  if (await isAnswered(folder, SOCKET)) return;
  const moved = `${SOCKET}-${process.pid}`;
  inside(folder, () => renameSync(SOCKET, moved));
  // Another start may have replaced the file since it was looked at.
  const isNew = await isAnswered(folder, moved);
  inside(folder, () => (isNew ? renameSync(moved, SOCKET) : rmSync(moved)));
};

/** @param {string} folder */
export const isInUse = (folder) => isAnswered(folder, SOCKET);

/** @param {string} folder */
export const inUseMessage = (folder) =>
  `Another back-end keeps its players in "${folder}". Choose another: PORT=${PORT} DATA_DIR=${OTHER_FOLDER} npm start`;

/**
 * Keeps the folder for this process until it ends: two back-ends would overwrite each other's accounts.
 * @param {string} folder
 * @returns {Promise<boolean>} false if another one has it
 */
export const claimFolder = async (folder) => {
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  if (await listen(folder)) return true;
  // Fails if another start has just removed the file. Then the first to listen has the folder.
  await removeOld(folder).catch(() => {});
  return listen(folder);
};
