/*
 * Compares a few entries of each long constant table with values written out by hand, then checks
 * the test ids against a naming rule. Odd spellings such as `UNREAED`, `SUCCESFUL` and `SUBTITILE`
 * are part of the fixed names, so correcting one in a table makes its case fail.
 */
import casinoTexts from '@edition/propertyTexts';
import { Endpoints } from '#/shared/endpoints';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { TestIds } from '#/shared/testIds';
import { ActionTypes } from '#/state/actionTypes';
import { EVENT_TYPES } from './analytics/eventTypes';
import { FrontendErrorCodes } from './analytics/frontendErrorCodes';
import { TEXTS } from './texts/builtInTexts';

/**
 * Names and values shared with the back-end, older versions and analytics. No other test would catch a typo in them.
 */
test.each<[string, object, object]>([
  ['actions', ActionTypes, { UPDATE_MAILBOX_UNREAED_MESSAGE: 'UPDATE_MAILBOX_UNREAED_MESSAGE' }],
  [
    'routes',
    Routes,
    { Shop: 'ShopScreen', GameUnavailable: 'GameUnavailableView', FinishWebPurchase: 'finishpurchase' },
  ],
  ['parameters', QueryParams, { PARAM_MODAL: 'm', PARAM_WEB_PURCHASE_TOKEN_ID: 'token-id' }],
  ['endpoints', Endpoints, { ACTION_COMMAND_TRIGGER: 'triggers/notify', GET_INBOX_MESSAGES: '/v2/getinboxmessages/' }],
  ['events', EVENT_TYPES, { SUCCESFUL_LOGIN: 'SUCCESFUL_LOGIN' }],
  ['error codes', FrontendErrorCodes, { REQUEST_HELPER_API_REQUEST_CATCH: 2, MISSION_CARD_REWARD_COLLECT_ERROR: 79 }],
  ['texts', TEXTS, { BONUS_LINK_MESSAGE_DESCRIPTION: "You've got", NA: 'N/A' }],
  ['casino texts', casinoTexts, { LINK_ACCOUNT_SUBTITILE: expect.any(String) }],
])('the table of %s has its fixed names', (_name, table, some) => {
  // Compares only the listed entries, so a table can grow without a change here.
  expect(table).toMatchObject(some);
});

test('UI automation finds controls by their names in lower case, and two by older ones', () => {
  // Takes out the two ids that break the rule: it would turn `FIRST_NAME_INPUT` into
  // "first-name-input", but the id is "firstName-input".
  const { FIRST_NAME_INPUT, LAST_NAME_INPUT, ...ids } = TestIds;
  expect([FIRST_NAME_INPUT, LAST_NAME_INPUT]).toEqual(['firstName-input', 'lastName-input']);
  // Every other id has to follow from its key, so a new one needs no line here, and renaming a key
  // means changing its id as well.
  for (const [name, id] of Object.entries(ids)) expect(id).toBe(name.toLowerCase().replaceAll('_', '-'));
});
