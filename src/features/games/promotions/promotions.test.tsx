/*
 * Checks banners from the stored slides to the press on a news popup. The tests run against a real
 * store and the real query parameters, and most results are read from those. Only navigation, the
 * entry flows and the analytics call are mocked. The mocks are shared by the whole module, so
 * `beforeEach` has to reset them and the parameters before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '#/app/store/store';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { registerEntryFlows } from '#/services/navigation/dynamicAction';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { Routes } from '#/shared/routes';
import { type Promotion, setWelcomeNews } from '#/state/featureRecords';
import { News } from './News';
import { promoListHandler } from './promoListHandler';
import { PromotionAction } from './promotionAction';

const navigation = { navigate: jest.fn() };
const flows = { rewards: jest.fn(), eventCard: jest.fn() };
const events = jest.fn();
let store: ReturnType<typeof makeStore>;

beforeEach(() => {
  // Forgets the recorded calls only. The mocks themselves stay in place.
  jest.clearAllMocks();
  // `promoListHandler` dispatches to the `store` of '#/state/store' while the tests read this one,
  // so both must lead to the same state.
  store = makeStore();
  registerEntryFlows(flows);
  MetricsFacade.sendEvent = events;
  queryParamProxy.setQueryParams({ m: undefined, exturl: undefined });
});

test('empty grids close up; without any banner the slides stay', () => {
  const [a, b]: Promotion[] = [{ image: 'a' }, { image: 'b' }];
  const slides = () => store.getState().promotions.lobbyNews;
  // The second slide is missing, so the third moves up and the result has two entries, not three.
  promoListHandler({ first_slide: [a!, b!], third_slide: [a!] });
  expect(slides()).toEqual([[a, b], [a]]);
  promoListHandler({ first_slide: [], second_slide: [] });
  expect(slides()).toHaveLength(2);
});

// Each row holds an action, the banner's other fields, and the parameters expected after the
// press. The last three rows expect that nothing changes.
test.each([
  ['gotoStore', {}, { m: Routes.Shop }],
  ['linkLoyaltyCard', {}, { m: Routes.LinkAccount }],
  ['inboxMessage', {}, { m: Routes.Social }],
  ['url', { externalUrl: 'example.com/a' }, { m: Routes.News, exturl: 'example.com/a' }],
  ['game', { game: '7' }, { gid: '7' }],
  ['', {}, { m: Routes.News }],
  ['dance', {}, { m: Routes.News }],
  [undefined, {}, { m: Routes.News }],
])('a banner with the action "%s"', (type, banner, params) => {
  // Starts with the news open. `gid` is cleared here because the game row sets it and `beforeEach`
  // does not reset it.
  queryParamProxy.setQueryParams({ m: Routes.News, gid: undefined });
  const act = PromotionAction.getActionCallback(navigation, { type, ...banner });
  // Checked before `act` runs, to prove that building the handler changes nothing.
  expect(queryParamProxy.getAllParams()).toEqual({ m: Routes.News });
  act();
  expect(queryParamProxy.getAllParams()).toEqual(params);
  expect(navigation.navigate.mock.calls).toEqual(type === 'game' ? [[Routes.Game, { gid: '7' }]] : []);
});

test('rewards and event cards are entered through their features', () => {
  const notices = {};
  PromotionAction.getActionCallback(navigation, { type: 'rewards' }, notices)();
  PromotionAction.getActionCallback(navigation, { type: 'eventCard', eventId: 12 }, notices)();
  expect(flows.rewards).toHaveBeenCalledWith(navigation, notices);
  // The event id went in as the number 12 and arrives as the string '12', because it travels as
  // part of the action key.
  expect(flows.eventCard).toHaveBeenCalledWith(navigation, notices, '12');
});

describe('a piece of news', () => {
  // The news must be in the store before rendering, since the popup takes it from there and not
  // from its props.
  const show = (news: Promotion) => {
    store.dispatch(setWelcomeNews(news));
    render(
      <Provider store={store}>
        <News navigation={navigation} dismissModal={jest.fn()} />
      </Provider>,
    );
    return screen.getByRole('button');
  };
  // Reduces each event to three values. An event without a `widget`, such as the opening of the
  // shop, is told apart by its `trigger`.
  const told = () =>
    events.mock.calls.map(([type, { widget, welcomeNewsAction, trigger }]) => [
      type,
      widget ?? trigger,
      welcomeNewsAction,
    ]);

  test('leads to the shop, and says where the player came from', () => {
    fireEvent.click(show({ action: 'gotoStore', campaign_id: 'spring', eventId: 1 }));
    expect(queryParamProxy.findParam('m')).toBe(Routes.Shop);
    // The order matters: the press is reported before the shop opens. `eventId` was part of the
    // news but is not expected in the report.
    expect(told()).toEqual([
      ['UI_EVENT', 'ACCEPT_BUTTON', { action: 'gotoStore', campaign_id: 'spring' }],
      ['STORE_OPENED', 'welcomeNews', undefined],
    ]);
  });

  test('without an action only closes, which is told once', () => {
    // The button is disabled for this action, so the click must not even be reported.
    fireEvent.click(show({ action: '' }));
    expect(events).not.toHaveBeenCalled();
    // Opens the popup in the parameters, which `show` does not do, so that the dismissal has
    // something to clear.
    queryParamProxy.setQueryParams({ m: Routes.News });
    expect(News.DismissHandler?.()).toBeUndefined();
    expect(queryParamProxy.findParam('m')).toBeUndefined();
    expect(told()).toEqual([['UI_EVENT', 'DISMISS_BUTTON', { action: '' }]]);
  });
});
