/*
 * Edits records as JSON text in the console and compares them with what the server then stores.
 * The tests share one round: guest.operate writes a starting state, the page loads it, the text is
 * parsed, changed, filled in and saved, and the stored value is polled until it fits. Between them
 * they cover changed, removed and restored fields, a text that is no record, and changes made
 * elsewhere during an edit.
 */
import { expect, test } from './guest';
import { button } from './steps';

type Fields = Record<string, unknown>;

/**
 * valueOf turns an amount into a valid value for the field. For the flag, spreading false adds
 * nothing: 9 gives enabled and amount, 5 gives enabled alone, so going back to 5 means removing a
 * field.
 */
const cases: [section: string, name: string, valueOf: (amount: number) => unknown][] = [
  ['settings', 'welcomeBonus', (coins) => coins],
  ['settings', 'friendsInvite', (maxRedeems) => ({ status: 'RUNNING', maxRedeems })],
  // The server has this one built in.
  ['flags', 'fe_social', (amount) => ({ enabled: true, ...(amount > 5 && { amount }) })],
];
for (const [section, name, valueOf] of cases)
  test(`the console saves a change of ${name}, and saves again what is put back`, async ({ page, guest }) => {
    const stored = async () => ((await guest.operate(section, undefined, 'GET')) as Fields)[name];
    const changes = { [name]: valueOf(5) };
    // Flags are written inside a flags object but read back directly by name, unlike settings,
    // which have the same shape both ways.
    await guest.operate(section, section === 'flags' ? { flags: changes } : changes, 'PUT');
    await page.goto(`/console/#${section}`);
    const editor = page.getByRole('textbox');
    // The second save restores what the page had loaded. A console that compared the text with the
    // loaded record, and not with the last save, would find no change and send nothing.
    for (const amount of [9, 5]) {
      const record = JSON.parse(await editor.inputValue()) as Fields;
      await editor.fill(JSON.stringify({ ...record, [name]: valueOf(amount) }));
      await button(page, 'Save').click();
      await expect.poll(stored).toEqual(valueOf(amount));
    }
  });

test('a field that is removed in the console gets its default, and a text that is no record changes nothing', async ({
  page,
  guest,
}) => {
  const versions = [{ action: 'must', minVersion: 9, link: 'https://store.example.com' }];
  const stored = async () => ((await guest.operate('settings', undefined, 'GET')) as { versions: object }).versions;
  await guest.operate('settings', { versions: { web: { versions } } }, 'PUT');
  await page.goto('/console/#settings');
  const editor = page.getByRole('textbox');
  const record = JSON.parse(await editor.inputValue()) as { versions: { web: object } };
  // Empties the web entry, so its list of versions must fall back to an empty one.
  record.versions.web = {};
  await editor.fill(JSON.stringify(record));
  await button(page, 'Save').click();
  await expect.poll(stored).toMatchObject({ web: { versions: [] } });

  // Sets the list again behind the open page, so that the refused text has something to destroy.
  await guest.operate('settings', { versions: { web: { versions } } }, 'PUT');
  // 5 is valid JSON and parses without error, but it is not an object.
  await editor.fill('5');
  await button(page, 'Save').click();
  await expect(page.getByText('This is no JSON record')).toBeVisible();
  // No polling is needed, since the message has already shown that the press was handled.
  expect(await stored()).toMatchObject({ web: { versions } });
});

test('an offer whose fields are changed, removed and put back in the console keeps its others', async ({
  page,
  guest,
}) => {
  await page.goto('/console/#settings');
  await button(page, 'Limited-time offer').click();
  const editor = page.getByRole('textbox');
  await expect(editor).toHaveValue(/Deal of the hour/);
  // The offer as the button put it into the text, with nothing saved yet.
  const { limitedTimeOffer: offer } = JSON.parse(await editor.inputValue()) as { limitedTimeOffer: Fields };
  // stored is given where it differs from the change. JSON.stringify drops an undefined field, so
  // the saved text lacks loyalty, and the server stores null for it.
  for (const [changes, stored = changes] of [
    [{ price: '4.99' }],
    [{ loyalty: undefined }, { loyalty: null }],
    [{ loyalty: 200 }],
  ]) {
    const record = JSON.parse(await editor.inputValue()) as Fields;
    // Builds on the first offer each time, so a round also undoes the one before: the price is the
    // old one again while loyalty is removed.
    await editor.fill(JSON.stringify({ ...record, limitedTimeOffer: { ...offer, ...changes } }));
    await button(page, 'Save').click();
    await expect
      .poll(async () => ((await guest.operate('settings', undefined, 'GET')) as Fields).limitedTimeOffer)
      .toEqual({ ...offer, ...stored });
  }
});

test('what a player does during an edit in the console is kept, also in the edited records', async ({
  page,
  guest,
}) => {
  const path = `players/${guest.playerId}`;
  await guest.operate(path, { eventEntries: { 1: 3 }, flags: { fe_social: { enabled: true, amount: 5 } } }, 'PATCH');
  await page.goto('/console/#players');
  const editor = page.getByRole('textbox').last();
  await expect(editor).toHaveValue(/fe_social/);
  const record = JSON.parse(await editor.inputValue()) as Fields;
  const edited = { eventEntries: { 1: 3, 2: 9 }, flags: { fe_social: { enabled: false, amount: 5 } } };
  await editor.fill(JSON.stringify({ ...record, ...edited }));
  // Comes after the text was filled in and before it is saved, so the editor still holds the old
  // coins and a 3 for entry 1.
  await guest.operate(path, { coins: 777, eventEntries: { 1: 4 } }, 'PATCH');
  await button(page, 'Save').last().click();
  // Both sides survive: entry 2 and the flag from the edit, the coins and the 4 of entry 1 from
  // the player. Saving the whole text as it stands would put entry 1 back to 3.
  await expect
    .poll(() => guest.operate(path, undefined, 'GET'))
    .toMatchObject({ ...edited, coins: 777, eventEntries: { 1: 4, 2: 9 } });
});
