import i18n from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { canOpenUrl, openUrl } from '@/platform/urls';

const complain = (message: string) => showNativeAlert(i18n.t('Error'), i18n.t(message), [{ text: 'OK' }]);

/** Dials the first of the numbers, by its plus and digits alone: "*" and "#" would run service codes. */
export async function callContact(numbers: string): Promise<void> {
  const [first = ''] = numbers.split(',');
  const url = `tel:${first.replace(/[^+\d]/g, '')}`;
  try {
    if (await canOpenUrl(url)) await openUrl(url);
    else complain('Phone dialer is not available on this device');
  } catch {
    complain('Unable to open phone dialer');
  }
}
