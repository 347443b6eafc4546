import { ACCESSIBLE, getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain';
import { IS_ANDROID } from '#/platform/device/platformChecks';
import type { Secrets } from './types';
import { withRetries } from './withRetries';

type Place = { service?: string };

const read = (place: Place) => withRetries(() => getGenericPassword(place));

const write = async (key: string, text: string, place: Place = { service: key }) => {
  const accessible = ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
  const isSet = await setGenericPassword(key, text, { ...place, accessible });
  if (!isSet) throw new Error('The secure store took nothing.');
};

/**
 * Earlier versions stored the player's credential without a service name. iOS then files it under the app's id, where
 * other kits and older apps have entries, too.
 */
const readUnnamed = async (key: string) => {
  if (key !== 'credentialObject') return false;
  const entry = await read({});
  return entry && entry.username === key ? entry : false;
};
/** Unlike the new entry, it may get onto another phone with a backup, and bring back a player who has left. */
const removeUnnamed = async (key: string) => {
  if (await readUnnamed(key)) await resetGenericPassword({});
};

/**
 * Android's entries have a copy with a key of its own: if the system's keystore fails for a moment while an entry is read,
 * the kit replaces the entry's key, and nobody can read it any more.
 */
const copyOf = (key: string): Place => ({ service: `copy:${key}` });

/** A copy that cannot be written is removed: an outdated one could bring back a player who has signed out. */
const writeCopy = (key: string, text: string) =>
  write(key, text, copyOf(key))
    .catch(() => resetGenericPassword(copyOf(key)))
    .catch(() => {});

/** Counts the writes, so that an entry restored from its copy replaces nothing newer. */
let writes = 0;

const readEntry = async (key: string) => {
  const writesBefore = writes;
  try {
    return await read({ service: key });
  } catch (error) {
    // Only now: a keystore that still fails would cost the copy its key, too.
    const copy = IS_ANDROID && (await read(copyOf(key)));
    if (!copy) throw error;
    // Ignored: the copy is still there.
    if (writes === writesBefore) await write(key, copy.password).catch(() => {});
    return copy;
  }
};

export const secrets: Secrets = {
  async get(key) {
    const entry = (await readEntry(key)) || (await readUnnamed(key));
    return entry ? entry.password : null;
  },
  async set(key, text) {
    writes += 1;
    await write(key, text);
    // Not awaited: the entry is saved, and the copy takes as long again.
    if (IS_ANDROID) void writeCopy(key, text);
    // Ignored: the new entry is read first, and the next write tries again.
    await removeUnnamed(key).catch(() => {});
  },
  async remove(key) {
    // The entry itself last: as long as it is there, nothing older is read.
    await removeUnnamed(key);
    if (IS_ANDROID) await resetGenericPassword(copyOf(key));
    await resetGenericPassword({ service: key });
  },
};
