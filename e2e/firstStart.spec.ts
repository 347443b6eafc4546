/*
 * Runs a first visit once for either answer to the tracking question. The question must come
 * before the start screen, and a reload must go straight to the start screen.
 */
import { TestIds } from '#/shared/testIds';
import { expect, test } from './player';

const QUESTION = 'Do you allow Vennagh Social Casino to track your activity on websites and apps from other companies?';

for (const answer of ['Ask app not to track', 'Allow']) {
  test(`a first start asks about tracking, and not again after "${answer}"`, async ({ page }) => {
    const question = page.getByText(QUESTION);
    const startScreen = page.getByTestId(TestIds.WELCOME);

    await page.goto('/');
    await expect(question).toBeVisible();
    await expect(startScreen).toBeHidden();
    // Text matching takes parts and ignores case, so without "exact" the answer "Allow" would also
    // match the question.
    await page.getByText(answer, { exact: true }).click();
    await expect(startScreen).toBeVisible();

    await page.reload();
    await expect(startScreen).toBeVisible();
    await expect(question).toBeHidden();
  });
}
