/** @jest-environment node */
import type { FastifyInstance } from 'fastify';
import type { ActionCommand } from '#/shared/actionCommandTypes';
import { Endpoints } from '#/shared/endpoints';
import { xpOf } from '../progression';
import { makeServer } from '../server';
import { testGuest } from '../testGuest';

let server: FastifyInstance;
beforeEach(async () => {
  server = await makeServer();
});
afterEach(() => server.close());

/** Takes a guest through levels 2 to 8 and returns the types of the popups and tooltips that came with them. */
const promptsOnTheWay = async ({ isAnswering = true, hasAgreed = false }) => {
  const { ask, playerId } = await testGuest(server);
  // Gives both consents before the first level-up, so that the prompts asking for them are never
  // wanted.
  if (hasAgreed) {
    await ask(Endpoints.ACTION_COMMAND_NOTIFICATION, { allowNotifications: 'true' });
    await ask(Endpoints.ACTION_COMMAND_MARKETING_EMAIL, { allowMarketingEmails: 'true' });
  }
  const types: unknown[] = [];
  // Ends one level above the last prompt, so a prompt that came twice would show up in the list.
  for (let level = 2; level <= 8; level += 1) {
    // Sets the experience from outside; the level-up request after it is what raises the commands.
    await server.inject({ method: 'PATCH', url: `/console/api/players/${playerId}`, payload: { xp: xpOf(level) } });
    const { body } = await ask(Endpoints.LEVEL_UP);
    for (const { modal, tooltip } of Object.values(body[8]) as ActionCommand[]) {
      types.push(modal?.modalType ?? tooltip?.tooltipType);
      const executionId = (modal ?? tooltip)?.onDisplayAction?.triggerExecution?.executionId;
      // Reporting the display is enough to settle a prompt, and that makes room for the next one.
      // The consent itself is not given here, yet the prompt does not return.
      if (isAnswering) await ask(`/${Endpoints.ACTION_COMMAND_TRIGGER}/${executionId}`, {});
    }
  }
  return types;
};

const OTHERS = ['SAVE_YOUR_PROGRESS', 'REWARD_CENTER', 'CARD_LINK'];

// In the last case the first prompt stays open: it blocks the others, and a level-up does not send
// it again.
test.each([
  ['bring each prompt once', {}, ['ALLOW_NOTIFICATIONS', ...OTHERS, 'ALLOW_MARKETING_EMAILS']],
  ['do not ask for a consent already given', { hasAgreed: true }, OTHERS],
  ['bring no second prompt while one is unanswered', { isAnswering: false }, ['ALLOW_NOTIFICATIONS']],
])('level-ups %s', async (_what, player, expected) => {
  expect(await promptsOnTheWay(player)).toEqual(expected);
});
