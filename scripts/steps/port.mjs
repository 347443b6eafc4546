import { createServer } from 'node:net';
import { OTHER_FOLDER } from './otherFolder.js';
import { giveUp } from './run.mjs';

const { HOST = '127.0.0.1', PORT = '4000' } = process.env;

/** The port if it is free, else undefined. 0 picks any free port. @returns {Promise<number | undefined>} */
const freePort = (port) =>
  new Promise((resolve) => {
    const probe = createServer().once('error', () => resolve(undefined));
    probe.listen(port, HOST, () => {
      const found = probe.address().port;
      probe.close(() => resolve(found));
    });
  });

/** Exits if the port is invalid or taken. Call it before building, so that it fails fast. */
export const checkPort = async () => {
  if (!/^\d{1,5}$/.test(PORT) || Number(PORT) > 65535) giveUp(`PORT is "${PORT}", which is no port.`);
  if ((await freePort(Number(PORT))) === undefined)
    giveUp(
      `Port ${PORT} is taken. Choose another, and another data folder: PORT=${Number(PORT) + 1} DATA_DIR=${OTHER_FOLDER} npm start`,
    );
};

export const anyFreePort = () => freePort(0);
