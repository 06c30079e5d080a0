import { canOpenUrl, openUrl } from '@/platform/urls';

/** Never fails. The check throws on what is no address, such as a bare package id, which counts as "no". */
export async function openAppOrStore(appUrl: string, storeUrl: string): Promise<void> {
  const canOpenApp = await canOpenUrl(appUrl).catch(() => false);
  await openUrl(canOpenApp ? appUrl : storeUrl).catch(() => {});
}
