import { expect, type Page } from '@playwright/test';

/** Searches the vehicle list for a plate, or for the last digits of one, and gives the only card that is left. */
export async function findVehicle(page: Page, plate: string) {
  await page.getByPlaceholder('Search Vehicle', { exact: true }).fill(plate);
  const card = page.getByTestId('vehicle-card');
  await expect(card).toHaveText([new RegExp(plate.slice(-4))]);
  return card;
}

/** Opens a vehicle from the list. */
export async function openVehicle(page: Page, plate: string) {
  const card = await findVehicle(page, plate);
  // Clear of the card's own buttons.
  await card.click({ position: { x: 60, y: 20 } });
}
