/*
 * Compares the calls of a real first login with a table in the documentation. The table is read
 * when the file loads: each row with calls in backticks becomes one step. The test then logs in
 * and checks the server's list of requests against the steps.
 */
import { readFileSync } from 'node:fs';
import { TestIds } from '#/shared/testIds';
import { expect, test } from './player';

/** The rows of the section's table: the calls of each step, in any order. */
const steps = readFileSync('docs/your-own-back-end.md', 'utf8')
  .split('## Until the lobby stands')[1]!
  .split('\n#')[0]!
  .split('\n')
  .flatMap((line) =>
    line.startsWith('|') ? [[...line.matchAll(/`((?:GET|POST) \/\S+)`/g)].map(([, call]) => call!)] : [],
  )
  .filter((calls) => calls.length > 0);

test('a new guest reaches the lobby by the calls that an operator reads about', async ({ page, request }) => {
  await page.goto('/');
  await page.getByText('Allow', { exact: true }).click();
  await page.getByTestId(TestIds.LOGIN_GUEST_BUTTON).click();
  await page.getByRole('checkbox').first().click();
  await page.getByText('CONTINUE', { exact: true }).click();

  const sent = async () => {
    const calls = (await (await request.get('/console/api/requests')).json()) as { method: string; path: string }[];
    // A Set keeps the first of equal calls, in order. A final number of five or more digits
    // becomes ID, so /players/12345 is compared as /players/ID.
    return [...new Set(calls.map(({ method, path }) => `${method} ${path.replace(/\d{5,}$/, 'ID')}`))];
  };
  await expect.poll(async () => (await sent()).length).toBeGreaterThanOrEqual(steps.flat().length);
  const calls = await sent();
  let from = 0;
  for (const step of steps) {
    // Sorting both sides frees the order within a step but not between steps. An undocumented call
    // in between shifts the later slices and fails the test.
    expect(calls.slice(from, from + step.length).toSorted()).toEqual(step.toSorted());
    from += step.length;
  }
});
