import { COPY_TYPES } from '../shared/propertyTexts';
import { Endpoints } from '../shared/endpoints';
import { QueryParams } from '../shared/queryParams';
import { Routes } from '../shared/routes';
import { TestIds } from '../shared/testIds';
import { ActionTypes } from '../state/actionTypes';
import { slices } from '../state/slices';
import { EVENT_TYPES } from './analytics/eventTypes';
import { FrontendErrorCodes } from './analytics/frontendErrorCodes';
import { TEXTS } from './texts/builtInTexts';
import { TEXT_KEY } from './texts/textKeys';

/**
 * Names and values shared with the back-end, older versions and analytics. No other test would catch a typo in them.
 */
test.each<[string, object, number, object]>([
  ['actions', ActionTypes, 156, { UPDATE_MAILBOX_UNREAED_MESSAGE: 'UPDATE_MAILBOX_UNREAED_MESSAGE' }],
  ['slices', slices, 62, {}],
  [
    'routes',
    Routes,
    57,
    { Shop: 'ShopScreen', GameUnavailable: 'GameUnavailableView', FinishWebPurchase: 'finishpurchase' },
  ],
  ['parameters', QueryParams, 45, { PARAM_MODAL: 'm', PARAM_WEB_PURCHASE_TOKEN_ID: 'token-id' }],
  [
    'endpoints',
    Endpoints,
    90,
    { ACTION_COMMAND_TRIGGER: 'triggers/notify', GET_INBOX_MESSAGES: '/v2/getinboxmessages/' },
  ],
  ['events', EVENT_TYPES, 88, { SUCCESFUL_LOGIN: 'SUCCESFUL_LOGIN' }],
  [
    'error codes',
    FrontendErrorCodes,
    80,
    { REQUEST_HELPER_API_REQUEST_CATCH: 2, MISSION_CARD_REWARD_COLLECT_ERROR: 79 },
  ],
  ['text names', TEXT_KEY, 515, { NA: 'NA' }],
  ['texts', TEXTS, 511, { BONUS_LINK_MESSAGE_DESCRIPTION: "You've got", NA: 'N/A' }],
  ['casino texts', COPY_TYPES, 42, { LINK_ACCOUNT_SUBTITILE: 'LINK_ACCOUNT_SUBTITILE' }],
])('the table of %s is whole', (_name, table, count, some) => {
  expect(Object.keys(table)).toHaveLength(count);
  expect(table).toMatchObject(some);
});

test('UI automation finds controls by their names in lower case, and two by older ones', () => {
  const { FIRST_NAME_INPUT, LAST_NAME_INPUT, ...ids } = TestIds;
  expect([FIRST_NAME_INPUT, LAST_NAME_INPUT]).toEqual(['firstName-input', 'lastName-input']);
  for (const [name, id] of Object.entries(ids)) expect(id).toBe(name.toLowerCase().replaceAll('_', '-'));
});
