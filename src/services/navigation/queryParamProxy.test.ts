/*
 * Drives the real parameter proxy through the browser address and the store, and checks which
 * popup shows and which caller gets which answer. `open` plays a caller and collects its answers
 * in an array, and `dismiss` plays the player who closes the popup. The proxy, the address and the
 * queue of popups live on from test to test, so `dismissAll` empties the queue after each one.
 */
import { makeStore } from '#/app/store/store';
import { Routes } from '#/shared/routes';
import { store } from '#/state/store';
import { queryParamProxy, type Params } from './queryParamProxy';

makeStore();

// The address has to be in place before `init`. Of these five parameters only `gid` and `t` get
// through.
window.history.replaceState(null, '', '/?gid=42&t=secret&poe=true&off_d=1&exturl=evil.example');
queryParamProxy.init(() => true);
const launched = queryParamProxy.getAllParams();

/**
 * Taken off the object and called alone, so these methods must work without `this`.
 */
const { setQueryParams, modalPromiseAccept, findParam } = queryParamProxy;
const popup = () => store.getState().modal.modal ?? null;
/**
 * A timer runs after the promise callbacks that are already due, so answers have arrived by then.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 0));

/** Opens a popup and collects its results. */
const open = (m: string, answers: unknown[] = [], params: Params = {}) => {
  void queryParamProxy.setQueryParamsWithModalPromise({ m, ...params }).then((answer) => answers.push(answer));
  return answers;
};

/** Does what `ModalHost` does when the player closes a popup. */
const dismiss = async (result?: unknown) => {
  // The popup closes first and its result follows, so the proxy must not settle for false at once.
  setQueryParams({ m: undefined });
  modalPromiseAccept(result);
  await turn();
};

/** Closes popup after popup, each with its name as the result. */
const dismissAll = async (): Promise<string[]> => {
  const name = popup();
  if (!name) return [];
  await dismiss(name);
  // Closing a popup lets the next one in, so this repeats until none is open. The names come back
  // in the order of showing.
  return [name, ...(await dismissAll())];
};

afterEach(dismissAll);

test('the address opens no purchase and no other site, and shows no secrets', () => {
  expect(launched).toEqual({ gid: '42', t: 'secret' });
  setQueryParams({ ...launched, m: Routes.Shop, st: 'v', ocn: '1234' });
  // `t` and `ocn` were set too, but they must not appear in the address.
  expect(window.location.search).toBe(`?m=${Routes.Shop}&gid=42&st=v`);
});

test('the popup is announced, and its result reaches whoever opened it, once', async () => {
  const heard: Params[] = [];
  const hear = (params: Params) => void heard.push(params);
  queryParamProxy.on('ROUTE_PARAM_CHANGE', hear);
  const answers = open(Routes.OneTimePassword);
  await turn();
  expect([popup(), ...answers]).toEqual([Routes.OneTimePassword]);
  await dismiss({ code: '123' });
  // Nobody waits any more, so this second result must go nowhere.
  modalPromiseAccept('again');
  await turn();
  queryParamProxy.off('ROUTE_PARAM_CHANGE', hear);
  expect([popup(), ...answers]).toEqual([null, { code: '123' }]);
  expect(heard).toEqual([{ m: Routes.OneTimePassword }, { m: undefined }]);
});

test('a popup that ends by itself may answer before it closes', async () => {
  const answers = open(Routes.WelcomeBonus);
  modalPromiseAccept('collected');
  // The caller already has its answer, so the false that comes with closing is ignored.
  await dismiss(false);
  expect(answers).toEqual(['collected']);
});

test('closed without an answer, it was false', async () => {
  const answers = open(Routes.Shop);
  setQueryParams({ m: null });
  await turn();
  expect(answers).toEqual([false]);
});

test('the caller of a replaced popup hears false when no popup is open any more', async () => {
  const answers = open(Routes.Shop);
  const later = open(Routes.Settings);
  await turn();
  // The shop's caller is not told yet, because another popup is still open.
  expect(answers).toEqual([]);
  await dismiss('settings');
  expect([answers, later]).toEqual([[false], ['settings']]);
});

// `m` is only a switch here: if undefined, the first popup closes before the next opens; if set,
// the next replaces it. The one that opens is `OneTimePassword` both times.
test.each([
  ['after it has closed', undefined],
  ['in its place', Routes.Shop],
])('a popup that opens another %s does not answer for it', async (_when, m) => {
  const answers = open(Routes.LinkAccountForm);
  if (!m) setQueryParams({ m });
  const next = open(Routes.OneTimePassword);
  modalPromiseAccept('first');
  await turn();
  expect(next).toEqual([]);
  await dismiss('second');
  // A popup that had closed still gives its caller "first". A replaced one has lost its caller to
  // false, and "first" must not reach the new popup's caller either.
  expect([answers, next]).toEqual([[m ? false : 'first'], ['second']]);
});

// All four are opened at once, but only the first shows; the others wait. `dismissAll` answers
// each with its own name, so a mixed-up answer would show.
test('popups of the start come one at a time, in order, each with its own answer', async () => {
  const order = [Routes.Shop, Routes.News, Routes.DailySpin, Routes.WelcomeBonus];
  const answers = order.map((name) => open(name));
  expect(await dismissAll()).toEqual(order);
  expect(answers).toEqual(order.map((name) => [name]));
});

test('parameters without a popup change none and let none in', async () => {
  open(Routes.Shop);
  open(Routes.News);
  // `News` is waiting at this point, and a change without `m` must not bring it in.
  setQueryParams({ gid: '7' });
  await turn();
  expect([popup(), findParam('m'), findParam('gid')]).toEqual([Routes.Shop, Routes.Shop, '7']);
  // With `skip_set_modal` the popup neither opens nor queues: its caller hears false while the
  // shop stays open.
  const answers = open(Routes.Settings, [], { skip_set_modal: true });
  await turn();
  expect([popup(), ...answers]).toEqual([Routes.Shop, false]);
});

// In the second row `News` would normally queue behind the shop, as above. It replaces it only
// because the shop was opened with `deep_link_trigger`.
test.each([
  ['one that waits for nobody', Routes.Shop, {}, Routes.Settings],
  ['any, when a link opened the one before', Routes.Shop, { deep_link_trigger: true }, Routes.News],
])('the open popup is replaced by %s', (_which, first, params, second) => {
  open(first, [], params);
  open(second);
  expect(popup()).toBe(second);
  // The flag steers the proxy and must not stay behind as a parameter.
  expect(Object.keys(queryParamProxy.getAllParams() ?? {})).not.toContain('deep_link_trigger');
});

test('a parameter without a value is gone, and an empty one counts as none', () => {
  // A `gid` of 0 counts as empty, so `findParam` falls back to "1". Setting `ss` to undefined
  // removes the key itself, not just its value.
  setQueryParams({ gid: 0, ss: 'account' });
  setQueryParams({ ss: undefined });
  expect([findParam('gid', '1'), findParam('ss'), 'ss' in queryParamProxy.getAllParams()!]).toEqual([
    '1',
    undefined,
    false,
  ]);
});
