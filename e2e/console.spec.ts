import { expect, test } from './guest';
import { button } from './steps';

type Fields = Record<string, unknown>;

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
    await guest.operate(section, section === 'flags' ? { flags: changes } : changes, 'PUT');
    await page.goto(`/console/#${section}`);
    const editor = page.getByRole('textbox');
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
  record.versions.web = {};
  await editor.fill(JSON.stringify(record));
  await button(page, 'Save').click();
  await expect.poll(stored).toMatchObject({ web: { versions: [] } });

  await guest.operate('settings', { versions: { web: { versions } } }, 'PUT');
  await editor.fill('5');
  await button(page, 'Save').click();
  await expect(page.getByText('This is no JSON record')).toBeVisible();
  expect(await stored()).toMatchObject({ web: { versions } });
});
