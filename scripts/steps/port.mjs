import { createServer } from 'node:net';
import { giveUp } from './run.mjs';

const { HOST = '127.0.0.1', PORT = '4000' } = process.env;

/** The port, or none when another program has it. 0 asks for any free one. @returns {Promise<number | undefined>} */
const freePort = (port) =>
  new Promise((resolve) => {
    const probe = createServer().once('error', () => resolve(undefined));
    probe.listen(port, HOST, () => {
      const found = probe.address().port;
      probe.close(() => resolve(found));
    });
  });

/** Asked first: nobody should wait for a build to hear that the app has no place to run. */
export const checkPort = async () => {
  if (!/^\d{1,5}$/.test(PORT) || Number(PORT) > 65535) giveUp(`PORT is "${PORT}", which is no port.`);
  if ((await freePort(Number(PORT))) === undefined)
    giveUp(`Port ${PORT} is taken. Choose another: PORT=4001 npm start`);
};

export const anyFreePort = () => freePort(0);
