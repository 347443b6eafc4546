/*
 * Starts the back-end from environment variables. The data folder is claimed first, then the
 * server is made and starts to listen, and only then are the addresses printed. A failure at any
 * of these steps ends in one place, which prints an explanation and exits with code 1.
 */
import { claimFolder, inUseMessage } from '../scripts/steps/claimFolder.mjs';
import { OTHER_FOLDER } from '../scripts/steps/otherFolder';
import { makeServer } from './server';
import { StartProblem } from './startProblem';

const {
  PORT = '4000',
  HOST = '127.0.0.1',
  DATA_DIR = '.data',
  PAGES,
  METRO,
  DEVICE,
  TEST_USERS,
  API_ROOT,
} = process.env;

/** One sentence for an expected start-up error, the full error for anything else. */
const explain = (error: unknown) => {
  if (error instanceof StartProblem) return error.message;
  const { code, syscall } = error as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE')
    return `Port ${PORT} is taken. Choose another, and another data folder: PORT=${Number(PORT) + 1} DATA_DIR=${OTHER_FOLDER} npm start`;
  if (code === 'EACCES' && syscall === 'listen')
    return `Port ${PORT} may not be used by you. Choose one above 1024: PORT=4001 npm start`;
  if (code === 'EADDRNOTAVAIL' || code === 'ENOTFOUND') return `This machine has no address "${HOST}".`;
  if (code === 'ERR_SOCKET_BAD_PORT') return `PORT must be a number from 0 to 65535, not "${PORT}".`;
  return error;
};

const start = async () => {
  // Claiming comes before `makeServer`, so a second process stops before it is given a folder in
  // use. An empty DATA_DIR skips the claim, as the default replaces only an unset variable.
  if (DATA_DIR && !(await claimFolder(DATA_DIR))) throw new StartProblem(inUseMessage(DATA_DIR));
  const server = await makeServer({
    pages: PAGES,
    data: DATA_DIR,
    metro: METRO,
    device: DEVICE,
    testUsers: TEST_USERS === 'yes',
    apiRoot: API_ROOT,
  });
  // With PORT=0 the system picks a free port, and the returned address contains the real one.
  const address = await server.listen({ host: HOST, port: Number(PORT) });
  console.log(`The app:     ${address}`);
  console.log(`The console: ${address}/console`);
  if (API_ROOT) console.log(`The back-end: ${API_ROOT}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => void server.close().finally(() => process.exit()));
};

start().catch((error: unknown) => {
  console.error(explain(error));
  process.exit(1);
});
