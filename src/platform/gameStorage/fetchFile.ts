import { connectivity } from '#/platform/connectivity';
import { announcedLength } from '#/shared/announcedLength';

/** How long a download may bring nothing. */
const SILENCE_S = 15;

const join = (parts: Uint8Array[]) => {
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
};

/**
 * Downloads a file of a game. A dead connection raises no error, so a download that stands still fails, and so does one
 * that loses the connection. A slow one may take as long as it needs.
 */
export const fetchFile = async (address: string) => {
  const download = new AbortController();
  let silence = 0;
  const load = async () => {
    const reply = await fetch(address, { signal: download.signal });
    if (!reply.ok) throw new Error(`The file of a game cannot be had: ${reply.status}.`);
    const parts: Uint8Array[] = [];
    const reader = reply.body!.getReader();
    for (let next = await reader.read(); !next.done; next = await reader.read()) {
      parts.push(next.value);
      silence = 0;
    }
    const file = join(parts);
    if (file.length < announcedLength(reply)) throw new Error('The file of a game has broken off.');
    return file;
  };

  let end = () => {};
  // Not left to the abort: iOS ignores it if the connection broke right after the reply's headers.
  const failure = new Promise<never>((_resolve, reject) => {
    end = () => {
      reject(new Error('The download of a file stands still.'));
      download.abort();
    };
  });
  // Ticks instead of a timeout: while the system suspends the app, none is counted.
  const ticks = setInterval(() => {
    silence += 1;
    if (silence === SILENCE_S) end();
  }, 1000);
  const stopFollowing = connectivity.subscribe(({ isConnected }) => {
    if (!isConnected) end();
  });
  try {
    return await Promise.race([load(), failure]);
  } finally {
    clearInterval(ticks);
    stopFollowing();
  }
};

export const fetchText = async (address: string) => new TextDecoder().decode(await fetchFile(address));
