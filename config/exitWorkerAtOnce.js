/**
 * Lets a Jest worker exit as soon as nothing keeps it alive. Left to itself, Node first frees the heaps of all test files
 * one by one, which takes longer than the half second that Jest waits before it warns of a leak. A real leak is still
 * reported: with a timer or socket open, `beforeExit` never comes.
 *
 * `workerIdleMemoryLimit` brings the warning back: a worker restarted after its last file is still starting by then.
 */
if (process.env.JEST_WORKER_ID && process.send) process.once('beforeExit', () => process.exit());
