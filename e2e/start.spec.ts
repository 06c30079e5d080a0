import { expect, test } from './harness/journey';

test('a first start asks who is there', async ({ page, step }) => {
  await step('open the app', async () => {
    await page.goto('/');
    await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
  });
});
