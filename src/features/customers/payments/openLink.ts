import { openUrl } from '@/platform/urls';

/** Does nothing without an address, or without an app that opens it. */
export function openLink(url?: string | null): void {
  if (url) openUrl(url).catch(() => {});
}
