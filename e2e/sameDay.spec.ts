import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { watchRequests } from './harness/requests';

const MINUTE = 60_000;
test.use({ startsAt: '2026-07-22T11:00:00+05:30' });

test('reports and alerts stay as they were left for a moment, and show the newest in the afternoon', async ({
  page,
  signIn,
  passTime,
  step,
}) => {
  await signIn();
  for (const [name, parts] of [
    ['Reports', [page.getByTestId('utilization-card').filter({ hasText: 'MH 12 FN 9153' })]],
    ['Alerts', [page.getByTestId('alert-card').first(), page.getByRole('tab', { name: /^ALL/ })]],
  ] as const) {
    const comeBackAfter = async (time: number) => {
      await openFromMenu(page, 'Vehicles');
      await expect(page.getByTestId('vehicle-card').first()).toBeInViewport();
      await passTime(time);
      await openFromMenu(page, name);
    };
    await openFromMenu(page, name);
    await expect(parts[0]).toBeVisible();
    const seen = await Promise.all(parts.map((part) => part.innerText()));
    const asked = watchRequests(page, 'dashboard_apis/fetch');

    await step(`${name} after a minute`, async () => {
      await comeBackAfter(MINUTE);
      await expect(parts[0]).toBeVisible();
      expect(asked).toEqual([]);
    });
    await step(`${name} after some hours`, async () => {
      await comeBackAfter(5 * 60 * MINUTE);
      for (const [index, part] of parts.entries())
        await expect(part).not.toHaveText(seen[index] ?? '', { useInnerText: true });
      expect(asked).toHaveLength(parts.length);
    });
  }
});
