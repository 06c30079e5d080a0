import type { Locator, Page } from '@playwright/test';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Opens the drawer and presses one of its items. */
export async function openFromMenu(page: Page, item: string | RegExp) {
  await button(page, 'Menu').click();
  await button(page, item).click();
}
