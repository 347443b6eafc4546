import { fetchText } from './fetchFile';

const PIECE_MS = 10_000;

/**
 * A server that sends a piece of the file every ten seconds, then ends it or falls silent. With `isDeaf` an abort does
 * not end the reading, as on iOS when the connection breaks right after the headers.
 */
const serve = (
  pieces: string[],
  { ends, isDeaf, headers }: { ends: boolean; isDeaf?: boolean; headers?: Record<string, string> },
) => {
  globalThis.fetch = async (_address, request) => {
    const signal = request!.signal!;
    let sent = 0;
    const read = () =>
      new Promise<{ done: boolean; value?: Uint8Array }>((resolve, reject) => {
        if (!isDeaf) signal.addEventListener('abort', () => reject(signal.reason as Error));
        const piece = pieces[sent];
        sent += 1;
        if (piece !== undefined)
          setTimeout(() => resolve({ done: false, value: new TextEncoder().encode(piece) }), PIECE_MS);
        else if (ends) resolve({ done: true });
      });
    return { ok: true, headers: new Headers(headers), body: { getReader: () => ({ read }) } } as unknown as Response;
  };
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a slow file comes whole, however long it takes', async () => {
  serve(['Long', ' may', ' it', ' take', '.'], { ends: true });
  const text = fetchText('http://server/file');
  await jest.advanceTimersByTimeAsync(5 * PIECE_MS);
  await expect(text).resolves.toBe('Long may it take.');
});

// Android ends a file there without an error if the connection breaks right after the headers.
test('a file that is shorter than announced fails', async () => {
  serve(['Half'], { ends: true, headers: { 'content-length': '5' } });
  const failed = jest.fn();
  fetchText('http://server/file').catch(failed);
  await jest.advanceTimersByTimeAsync(PIECE_MS);
  expect(failed).toHaveBeenCalled();
});

test.each([
  ['without an answer', [], false],
  ['that stops in the middle', ['Half'], false],
  ['that cannot be aborted', [], true],
])('a download %s fails after 15 seconds of silence', async (_how, pieces, isDeaf) => {
  serve(pieces, { ends: false, isDeaf });
  const failed = jest.fn();
  fetchText('http://server/file').catch(failed);
  await jest.advanceTimersByTimeAsync(pieces.length * PIECE_MS + 14_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(failed).toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);
});

test('a download ends with the connection', async () => {
  serve([], { ends: false });
  const failed = jest.fn();
  fetchText('http://server/file').catch(failed);
  await jest.advanceTimersByTimeAsync(1000);
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  await jest.advanceTimersByTimeAsync(0);
  expect(failed).toHaveBeenCalled();
});
