/*
 * Shows a push as a banner in the page, one at a time. The module keeps the banner together with
 * its timer, so that a click, the timeout and the next push can all take it away by the same
 * function.
 */
import { createElement } from './createElement';

const SHOWN_FOR = 12_000;
const BUTTON = 'border: 0; background: none; font: inherit; color: inherit; cursor: pointer';

const STYLES = {
  banner:
    'position: fixed; z-index: 100000; top: 8px; left: 8px; right: 8px; display: flex; align-items: flex-start; border-radius: 14px; background: #293846; color: #fff; font: 14px/1.35 system-ui; box-shadow: 0 4px 16px rgba(0, 0, 0, 0.35)',
  message: `${BUTTON}; flex: 1; padding: 12px 0 12px 16px; text-align: left`,
  title: 'display: block; font-size: 15px',
  close: `${BUTTON}; width: 44px; height: 44px; font-size: 20px`,
};

let shown: { banner: HTMLElement; timer: ReturnType<typeof setTimeout> } | undefined;

export function removePushBanner(): void {
  // Without a banner all three steps do nothing: clearTimeout ignores undefined.
  clearTimeout(shown?.timer);
  shown?.banner.remove();
  shown = undefined;
}

/** A push as a phone shows it: above everything, for a while, and in place of the one before. */
export function showPushBanner({ title, text }: { title: string; text: string }, onOpen: () => void): void {
  const message = createElement('button', STYLES.message);
  message.append(createElement('strong', STYLES.title, title), text);
  message.addEventListener('click', onOpen);
  const close = createElement('button', STYLES.close, '×');
  close.setAttribute('aria-label', 'Dismiss');

  const banner = createElement('div', STYLES.banner);
  banner.setAttribute('role', 'status');
  banner.setAttribute('aria-label', 'Push notification');
  // Clicks on both buttons bubble up to here, so opening removes the banner just as dismissing
  // does.
  banner.addEventListener('click', removePushBanner);
  banner.append(message, close);

  // This also clears the old timer, which would otherwise take the new banner away too early.
  removePushBanner();
  document.body.append(banner);
  shown = { banner, timer: setTimeout(removePushBanner, SHOWN_FOR) };
}
