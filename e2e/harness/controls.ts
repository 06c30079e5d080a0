import type { Locator, Page } from '@playwright/test';

/** What lies in the closed drawer or on a hidden page is out of a person's reach, so it doesn't count. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within
    .getByRole('button', { name, exact: true })
    .and(('page' in within ? within.page() : within).locator(':not([inert] *)'));

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Opens the drawer and presses one of its items, whose names hold the glyphs of their icons too. */
export async function openFromMenu(page: Page, item: string) {
  await button(page, 'Menu').click();
  await button(page, new RegExp(`${item}\\W*$`)).click();
}
