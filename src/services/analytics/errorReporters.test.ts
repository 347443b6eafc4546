/*
 * Checks what the three error reporters hand to `MetricsFacade.sendEvent`, which a mock replaces
 * before each test. `reported` drops the event type and keeps the payloads.
 */
import { RequestFailure } from '#/services/http/requestFailure';
import { handleAuthenticationErrorEvents, handleLoggerErrorEvents, handleQueryLoggerEvents } from './errorReporters';
import { MetricsFacade } from './metricsFacade';

const sendEvent = jest.fn();
beforeEach(() => {
  // `mockReset` returns the mock itself, so this both forgets earlier calls and installs it.
  MetricsFacade.sendEvent = sendEvent.mockReset();
});
const reported = () => sendEvent.mock.calls.map(([, payload]: [string, object]) => payload);

// `errorMessage` wins over the rest of the data, and both are serialised, hence the inner quotes
// in '"No."'. Without data the plain message is sent, and the last row has no `error` wrapper to
// unwrap.
test.each([
  [{ error: { status: 500, data: { errorMessage: 'No.' } } }, '"No."'],
  [{ error: { status: 500, data: { a: 1 } } }, '{"a":1}'],
  [{ error: { kind: 'offline', message: 'No way.' } }, 'No way.'],
  [new Error('A step failed.'), 'A step failed.'],
])('a failed query tells what the server said, else what happened: %j', (failure, error) => {
  handleQueryLoggerEvents(failure, () => ({ modal: { modal: 'ShopScreen' } }), '/missions/player');
  expect(reported()).toMatchObject([{ error, code: 42, openedModal: 'ShopScreen', url: '/missions/player' }]);
});

test('what the server does not have is no fault', () => {
  handleQueryLoggerEvents({ error: { status: 404, data: {} } });
  expect(sendEvent).not.toHaveBeenCalled();
});

test('a failed sign-in has the code of its kind, and tells no token', () => {
  const failure = new RequestFailure('refused', 'No.', 403, { sessionId: 'token', reason: 'closed' });
  // The session id is removed by its field name, the request's config because `describeFailure`
  // does not pick it.
  handleAuthenticationErrorEvents(Object.assign(failure, { config: { data: 'password=secret' } }), 'google');
  // A type without an entry in the code table is still reported, but without a code.
  handleAuthenticationErrorEvents(failure, 'carrier pigeon');
  expect(reported().map((report) => (report as { code?: number }).code)).toEqual([9, undefined]);
  const { error } = reported()[0] as { error: string };
  expect(JSON.parse(error)).toMatchObject({ message: 'No.', status: 403, data: { reason: 'closed' } });
  expect(error).not.toMatch(/token|secret/);
});

test("a worker's failure says whether the reply was wrong or the request failed", () => {
  // The name need only contain VALIDATION_ERROR; the cause is then passed on as it is.
  const wrongReply = Object.assign(new Error('wrong', { cause: ['finding'] }), { name: 'MY_VALIDATION_ERROR' });
  handleLoggerErrorEvents(wrongReply);
  handleLoggerErrorEvents(new Error('No way.'));
  expect(reported()).toEqual([
    { error: ['finding'], code: 20 },
    { error: 'No way.', code: 21 },
  ]);
});
