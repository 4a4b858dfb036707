import { expect, test } from './fixtures';

test('the app starts', async ({ page, sandbox }) => {
  await page.goto('/');
  await expect(page.locator('#root')).not.toBeEmpty();
  expect(sandbox.received()).toBeDefined();
});
