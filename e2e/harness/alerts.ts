import type { Page } from '@playwright/test';

interface LoggedAlert {
  id: string;
  type: string;
  plate: string;
  address: string;
  detected_driver?: string;
}

/** Signs in, and gives ways to ask the back end what that person's app would be told. */
export async function signInAndAsk(page: Page, signIn: () => Promise<void>) {
  const firstRequest = page.waitForRequest(/vehicle\/getlist/, { timeout: 0 });
  await signIn();
  const request = await firstRequest;
  const [baseUrl] = request.url().split('vehicle/getlist');
  const token =
    new URL(request.url()).searchParams.get('token') ?? request.headers()['marsolv-user-token'] ?? '';
  const ask = async (path: string) =>
    (await page.request.get(baseUrl + path, { headers: { 'marsolv-user-token': token } })).json();

  async function newestAlert(type: string, plate = /./): Promise<LoggedAlert | undefined> {
    const now = await page.evaluate(() => Date.now());
    const from = now - 20 * 24 * 3_600_000;
    const { logs } = await ask(
      `alertlog/logsV2/${from}/${now}?pnum=1&psize=50&sort=timestamp desc&types=${type}`,
    );
    return logs.find((alert: LoggedAlert) => plate.test(alert.plate));
  }
  const linkTo = async (id = ''): Promise<string> =>
    (await ask(`entity/getshareablelink/alert_log/${id}`)).result.notification_msg.url;

  return { ask, newestAlert, linkTo };
}
