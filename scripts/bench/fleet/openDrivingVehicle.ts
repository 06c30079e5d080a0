import type { Page } from '@playwright/test';
import { openMovingVehicle } from '../../../e2e/harness/maps';

/** Leaves out the vehicles that stand, which at some hours take up all of the first cards. */
export async function openDrivingVehicle(page: Page): Promise<void> {
  await page.getByRole('checkbox', { name: /^MOVING/ }).click();
  await openMovingVehicle(page);
}
