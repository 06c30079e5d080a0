import type { Desktop } from './types';

/** A drag moves a sheet or a page; as on the phone, only fields and texts marked `selectable` can be selected. */
const NO_SELECTION = `
  body { -webkit-user-select: none; user-select: none }
  input, textarea { -webkit-user-select: text; user-select: text }`;
/** Where scroll bars take room, the usual ones are too wide for a screen of a phone's size. */
const THIN_BARS = '* { scrollbar-width: thin }';

/** What scrolls sideways and is taller is a table or a page, over which the wheel still moves the screen. */
const TALLEST_ROW = 160;
/** Pixels of a wheel that counts in lines. */
const LINE = 16;

function moveRow(this: HTMLElement, event: WheelEvent): void {
  const { deltaX, deltaY, deltaMode, ctrlKey } = event;
  if (ctrlKey || Math.abs(deltaX) >= Math.abs(deltaY) || this.clientHeight > TALLEST_ROW) return;
  const before = this.scrollLeft;
  this.scrollLeft += deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : deltaY * LINE;
  if (this.scrollLeft !== before) event.preventDefault();
}

/** Only rows get the listener: on the window, one that may prevent scrolling would make every list wait for it. */
function equipRowUnder({ pointerType, target }: PointerEvent): void {
  if (pointerType !== 'mouse' || !(target instanceof Element)) return;
  for (
    let element = target.closest('div');
    element;
    element = element.parentElement?.closest('div') ?? null
  ) {
    const { overflowX, overflowY } = getComputedStyle(element);
    if (overflowX === 'auto' && overflowY === 'hidden') {
      element.addEventListener('wheel', moveRow, { passive: false });
      return;
    }
  }
}

/**
 * What a view clips doesn't scroll. The browser does it all the same, to show a word that somebody searches for in a
 * page beside the open one, and nobody could scroll it back.
 */
function undoClippedScroll({ target }: Event): void {
  if (!(target instanceof Element) || target.scrollLeft === 0) return;
  const { overflowX, touchAction } = getComputedStyle(target);
  // A row whose scrolling is switched off may still be moved by the app.
  if (overflowX === 'hidden' && touchAction !== 'none') target.scrollLeft = 0;
}

export const adaptToMouse: Desktop['adaptToMouse'] = () => {
  const style = document.createElement('style');
  style.textContent = NO_SELECTION + THIN_BARS;
  document.head.append(style);
  document.addEventListener('pointerover', equipRowUnder);
  document.addEventListener('scroll', undoClippedScroll, { capture: true, passive: true });
};

function findClippingAncestor({ parentElement }: Element): Element | null {
  if (!parentElement || getComputedStyle(parentElement).overflowY === 'hidden') return parentElement;
  return findClippingAncestor(parentElement);
}

/**
 * The browser shows what lies below the edge by scrolling the sheet's container, which nobody could scroll back. That
 * is undone whatever caused it; the listener hears only of the keyboard's focus.
 */
export const onFocusBelowEdge: Desktop['onFocusBelowEdge'] = (view, listener) => {
  const container = view instanceof Element ? findClippingAncestor(view) : null;
  if (!container) return undefined;
  const undoScroll = () => {
    if (container.scrollTop === 0) return;
    container.scrollTop = 0;
    if (container.querySelector(':focus-visible')) listener();
  };
  container.addEventListener('scroll', undoScroll);
  return () => container.removeEventListener('scroll', undoScroll);
};

/**
 * Undone afterwards, a scroll would still move a button between the two halves of a press. The browser scrolls to
 * whatever a journey is about to press, also in a sheet that has yet to come up.
 */
export const holdStill: Desktop['holdStill'] = (view) => {
  // Tests draw without a browser.
  if (!(view instanceof Object && 'parentElement' in view)) return;
  for (let box = view.parentElement; box instanceof HTMLElement; box = box.parentElement) {
    const { overflowX, overflowY, touchAction } = getComputedStyle(box);
    if (overflowX === 'hidden' && overflowY === 'hidden' && touchAction !== 'none')
      box.style.overflow = 'clip';
  }
};

const NO_BOX = { display: 'contents' };

export const Inert: Desktop['Inert'] = ({ when, children, ref }) => (
  <div ref={ref} inert={when} style={NO_BOX}>
    {children}
  </div>
);
