import { pageAddress } from '#/platform/pageAddress';
import { makeEventEmitter } from '#/shared/eventEmitter';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { setModal } from '#/state/interface';
import { perPlayer } from '#/state/perPlayer';
import { store } from '#/state/store';
import type { Navigator } from './navigationService';

/** A key without a value removes that parameter; `m` without a value closes the popup. */
export type Params = Record<string, unknown>;

type Caller = (result: unknown) => void;
type Waiting = { params: Params; caller?: Caller };

const { PARAM_MODAL, PARAM_SKIP_SET_MODAL, PARAM_DEEP_LINK_TRIGGER } = QueryParams;

/**
 * These wait while another popup is open. Their order here means nothing: `welcomePlayer` has the order at the start.
 */
const enqueueScreens = new Set<unknown>([
  Routes.DynamicPopups,
  Routes.DailySpin,
  Routes.DailySpinOnboarding,
  Routes.WelcomeBonus,
  Routes.News,
  Routes.LimitedTimeOffer,
]);

/** Parameters mirrored in the page's URL. The others may hold tokens, codes or card numbers. */
const MIRRORED = [
  PARAM_MODAL,
  QueryParams.PARAM_GAME_ID,
  QueryParams.PARAM_SHOP_TYPE,
  QueryParams.PARAM_SETTINGS_SCREEN,
  QueryParams.PARAM_RC_TAB,
  QueryParams.PARAM_EVENT_CARD_ID,
];

/** Parameters ignored in the launch URL: anybody can send one, so it must not start a purchase or leave the app. */
const NEVER_FROM_OUTSIDE = new Set<string>([
  QueryParams.PARAM_OFFER_ENABLE,
  QueryParams.PARAM_OFFER_DETAIL,
  QueryParams.PARAM_EXTERNAL_URL,
]);

const events = makeEventEmitter<{ ROUTE_PARAM_CHANGE: Params; ROUTE_CHANGE: undefined }>();

let query: Params | undefined;
/** The parameters that opened the current popup, or closed the last one. */
let lastParams: Params | undefined;
/** Popups waiting to open. The queue is discarded when the player leaves. */
const queue = perPlayer((): Waiting[] => []);
/** Resolvers waiting for a result: of the open popup, of one closing in this tick, and of replaced ones. */
const callers: Caller[] = [];
const closing: Caller[] = [];
const replaced: Caller[] = [];
/** A popup closed in this tick, so a result given now belongs to it, not to a popup that may have followed. */
let isLeaving = false;

const hasValue = (value: unknown) => value !== undefined && value !== null;
const isOpen = () => hasValue(lastParams?.[PARAM_MODAL]);

const answer = (whom: Caller[], result: unknown) => {
  for (const caller of whom.splice(0)) caller(result);
};

const mustWait = (params: Params) => {
  const modal = params[PARAM_MODAL];
  if (!enqueueScreens.has(modal) || params[PARAM_SKIP_SET_MODAL]) return false;
  if (isOpen()) return !lastParams?.[PARAM_DEEP_LINK_TRIGGER] && modal !== lastParams?.[PARAM_MODAL];
  return queue().length > 0;
};

/**
 * Runs after the tick in which a popup closed: resolves unanswered callers with false and opens the next in the queue.
 */
const settle = () => {
  answer(closing, false);
  isLeaving = false;
  if (isOpen()) return;
  const next = queue().shift();
  if (next) apply(next);
  else answer(replaced, false);
};

const recordModal = (params: Params, caller?: Caller) => {
  const [before, now] = [lastParams?.[PARAM_MODAL], params[PARAM_MODAL]];
  lastParams = params;
  store.dispatch(setModal(now as string | undefined));
  if (!hasValue(now) || (hasValue(before) && now !== before)) {
    isLeaving = true;
    (hasValue(now) ? replaced : closing).push(...callers.splice(0));
    setTimeout(settle, 0);
  }
  if (caller) (hasValue(now) ? callers : closing).push(caller);
};

const updateURL = () => {
  const shown = MIRRORED.filter((key) => hasValue(query?.[key])).map((key) => [key, String(query?.[key])]);
  pageAddress.write(Object.fromEntries(shown) as Record<string, string>);
};

const apply = ({ params, caller }: Waiting) => {
  if (PARAM_MODAL in params && !params[PARAM_SKIP_SET_MODAL]) recordModal(params, caller);
  else caller?.(false);
  const { [PARAM_SKIP_SET_MODAL]: _skip, [PARAM_DEEP_LINK_TRIGGER]: _trigger, ...merged } = { ...query, ...params };
  query = Object.fromEntries(Object.entries(merged).filter(([, value]) => hasValue(value)));
  updateURL();
  events.emit('ROUTE_PARAM_CHANGE', params);
};

const set = (waiting: Waiting) => {
  if (mustWait(waiting.params)) queue().push(waiting);
  else apply(waiting);
};

/**
 * The app's query parameters, which also control its popups: `m` names the open one. The opener of a popup can await
 * its result, and always gets exactly one.
 */
export const queryParamProxy = {
  on: events.on,
  off: events.off,

  /** Reads the launch URL's parameters, once. A popup named there opens only if `mayOpen` allows it. */
  init(mayOpen: (popup: string) => boolean = () => false) {
    if (query) return;
    const launch = Object.entries(pageAddress.read() ?? {}).filter(([key, value]) =>
      key === PARAM_MODAL ? mayOpen(value) : !NEVER_FROM_OUTSIDE.has(key),
    );
    if (launch.length > 0) query = Object.fromEntries(launch);
  },

  setQueryParams: (params: Params) => set({ params }),

  /** Opens a popup and resolves with its result; false if it was replaced, or closed without one. */
  setQueryParamsWithModalPromise: (params: Params) =>
    new Promise<unknown>((caller) => {
      set({ params, caller });
    }),

  /** Delivers the result of the popup that is closing in this tick, or else of the open one. */
  modalPromiseAccept(result?: unknown) {
    answer(isLeaving ? closing : callers, result);
  },

  navigate(navigator: Navigator, routeName: string, params?: Params) {
    if (params) queryParamProxy.setQueryParams(params);
    navigator.navigate(routeName, params);
    updateURL();
    events.emit('ROUTE_CHANGE', undefined);
  },

  findParam: <Value>(key: string, fallback?: Value) => (query?.[key] || fallback) as Value,

  getAllParams: () => query,
};
