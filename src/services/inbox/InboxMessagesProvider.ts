import { hasFeature } from '#/services/featureFlags/hasFeature';
import { transformObjectArrayResponse } from '#/services/http/transformResponse';
import { BOOLEANS } from '#/shared/constants';
import { makeEventEmitter } from '#/shared/eventEmitter';
import { FeatureFlagKeys } from '#/shared/featureFlags';
import { perPlayer } from '#/state/perPlayer';
import { InboxApi } from './InboxApi';
import type { InboxMessage, MessageId } from './inboxTypes';

export const EVENTKEY = 'INBOX_UPDATE';

const MAX_AGE_MS = 60_000;

/** A list request in flight, with the messages read or removed meanwhile, which its reply may not reflect. */
type Refresh = { done: Promise<void>; end: () => void; read: Set<number>; removed: Set<number> };

type Cache = {
  messages: InboxMessage[];
  categories: object[];
  /** When the last refresh began; undefined before the first. */
  timeStamp?: number;
  hasFailed?: boolean;
  refresh?: Refresh;
};

const emptyCache = (): Cache => ({ messages: [], categories: [] });
const holder = perPlayer(() => ({ cache: emptyCache() }));
const current = () => holder().cache;

const { on, off, emit } = makeEventEmitter<{ [EVENTKEY]: void }>();

const hasId = (id: MessageId) => (message: InboxMessage) => Number(message.message_id) === Number(id);
const isUnread = (message: InboxMessage) => message.message_read !== BOOLEANS.YES && !message.deleted;

const change = (cache: Cache, id: MessageId, fields: Partial<InboxMessage>) => {
  cache.messages = cache.messages.map((message) => (hasId(id)(message) ? { ...message, ...fields } : message));
};

const keptMessages = (listed: unknown, { read, removed }: Refresh) => {
  const hasSneakPeeks = hasFeature(FeatureFlagKeys.FE_SNEAK_PEEK);
  return transformObjectArrayResponse<InboxMessage>(listed)
    .filter(({ redeemed, message_id }) => redeemed !== BOOLEANS.YES && !removed.has(Number(message_id)))
    .filter(({ action }) => hasSneakPeeks || !action?.includes('sneakPeek:'))
    .map((message) => {
      if (read.has(Number(message.message_id))) message.message_read = BOOLEANS.YES;
      message.deleted = false;
      return message;
    });
};

/** Takes the cache as an argument, so that a reply arriving after a reset goes into the discarded one. */
const runRefresh = async (cache: Cache, refresh: Refresh) => {
  const reply = await InboxApi.getInboxMessages();
  cache.refresh = undefined;
  cache.hasFailed = !reply;
  refresh.end();
  if (!reply) return;
  cache.messages = keptMessages(reply.messages, refresh);
  cache.categories = transformObjectArrayResponse(reply.categories);
};

/** A failed request keeps the list, and counts as a refresh. */
const fetchNewMessages = () => {
  const cache = current();
  if (cache.refresh) return cache.refresh.done;

  let end!: () => void;
  const done = new Promise<void>((resolve) => (end = resolve));
  const refresh: Refresh = { done, end, read: new Set(), removed: new Set() };
  cache.refresh = refresh;
  cache.timeStamp = Date.now();

  void runRefresh(cache, refresh);
  return done;
};

const checkIfExpired = () => {
  const { timeStamp } = current();
  return timeStamp === undefined || Date.now() - timeStamp > MAX_AGE_MS;
};

const cachedMessages = () => [...current().messages];

const freshMessages = async () => {
  if (current().refresh || checkIfExpired()) await fetchNewMessages();
  return cachedMessages();
};

/**
 * The server has told the number of unread messages. A list with another number is out of date; an open inbox shows the
 * new one at once.
 */
const compareCount = (unread: number) => {
  const cache = current();
  if (cache.refresh || cache.timeStamp === undefined || cache.messages.filter(isUnread).length === unread) return;
  cache.timeStamp = undefined;
  emit(EVENTKEY, undefined);
};

const getMessage = (id: MessageId) => current().messages.find(hasId(id));

const readMessage = (id: MessageId, emits = true) => {
  const cache = current();
  const message = getMessage(id);
  cache.refresh?.read.add(Number(id));
  if (!message || !isUnread(message)) return;
  change(cache, id, { message_read: BOOLEANS.YES });
  if (emits) emit(EVENTKEY, undefined);
};

/** If the server fails to delete it, its next list brings the message back. */
const removeMessage = async (id: MessageId, deletesOnServer = true) => {
  const cache = current();
  readMessage(id, false);
  if (deletesOnServer) await InboxApi.deleteInboxMessages(id);
  change(cache, id, { deleted: true });
  cache.refresh?.removed.add(Number(id));
  // Expires the cache 1 ms from now: the listeners get the cached list, later readers refetch.
  if (cache.timeStamp !== undefined) cache.timeStamp = Date.now() - MAX_AGE_MS;
  emit(EVENTKEY, undefined);
};

const reload = async () => {
  await fetchNewMessages();
  emit(EVENTKEY, undefined);
};

const resetInbox = () => {
  current().refresh?.end();
  holder().cache = emptyCache();
};

/** The player's inbox, cached for a minute. Emits `EVENTKEY` when a message is read, removed or announced, and after `reload`. */
export const InboxMessagesProvider = {
  on,
  off,
  fetchNewMessages,
  checkIfExpired,
  /** Removed messages stay listed, marked `deleted`, until the next refresh. */
  getMessages: freshMessages,
  /** The cached messages, without a refresh. */
  cachedMessages,
  /** Counts the unread messages. */
  getMessageCount: async () => (await freshMessages()).filter(isUnread).length,
  compareCount,
  getMessage,
  /** Whether the last list request failed or was refused. */
  hasFailed: () => Boolean(current().hasFailed),
  readMessage,
  removeMessage,
  /** Refetches the list regardless of its age, and notifies the listeners. */
  reload,
  resetInbox,
};
