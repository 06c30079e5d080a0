import type { MarsolvPlatform } from '../../src/platform/browser/platformDouble';

export type View = ReturnType<typeof look>;
export type Control = View['controls'][number];

/** What a person sees, and what a finger would hit. Runs in the page, so it can use nothing outside itself. */
export function look() {
  const PRESSABLE = `button, a[href], input, textarea, [tabindex="0"], [role=button], [role=tab], [role=link],
    [role=checkbox], [role=radio], [role=switch], [role=menuitem], [role=combobox]`;
  const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
  const wordsOf = (element: HTMLElement) =>
    element instanceof HTMLInputElement ? element.value : (element.textContent ?? '');
  const inSight = (element: Element) => {
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const isInside = right > 1 && left < innerWidth - 1 && bottom > 1 && top < innerHeight - 1;
    return isInside && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  };
  // Whatever waits behind the checkout's dialog may go on spinning.
  const front = document.querySelector('dialog:modal') ?? document;
  const shown = (selector: string) =>
    all(selector).filter(
      (element) =>
        front.contains(element) && !element.closest('[aria-hidden=true], [inert]') && inSight(element),
    );

  const controls = all(PRESSABLE).flatMap((element) => {
    if (element.matches(':disabled, [aria-disabled=true]') || !inSight(element)) return [];
    const { left, top, width, height } = element.getBoundingClientRect();
    const point = [0.5, 0.1, 0.9]
      .map((share) => ({ x: Math.round(left + width * share), y: Math.round(top + height * share) }))
      .find(({ x, y }) => document.elementFromPoint(x, y)?.closest(PRESSABLE) === element);
    const words = element.ariaLabel || element.getAttribute('placeholder') || wordsOf(element);
    const text = words.replace(/[\p{Co}\s]+/gu, ' ').trim(); // Icons are letters of a private font.
    const name = text.slice(0, 40) || element.dataset.testid || '';
    const isField = element.matches('textarea, input:not([readonly], [type=button], [type=submit])');
    // Controls that look alike, such as the rows of a list, are one kind.
    const isNumeric = ['numeric', 'decimal'].includes(element.inputMode);
    return point
      ? [{ ...point, name, isField, isNumeric, kind: `${element.role} ${element.className}` }]
      : [];
  });
  const written = shown('#root *, body > :not(#root) *').filter(({ childNodes }) =>
    [...childNodes].some((node) => node instanceof Text && node.data.trim()),
  );
  const spinners = shown('[role=progressbar]:not([aria-valuenow]) *, [aria-busy=true]');
  const isInBody = (element: Element) => {
    const { top, bottom } = element.getBoundingClientRect();
    return bottom > innerHeight * 0.14 && top < innerHeight * 0.88;
  };
  const screens = ((globalThis.marsolvPlatform as MarsolvPlatform | undefined)?.calls ?? [])
    .filter(({ args }) => args[0] === 'AppV2: Page Change')
    .map(({ args }) => String(Reflect.get(Object(args[1]), 'screen')));
  const hasOverlay = all('[aria-modal=true]').length > 0;
  return {
    screen: screens.at(-1) ?? '',
    controls,
    hasOverlay,
    /** An overlay without a control of its own, such as a bubble: a tap beside it should close it. */
    isCovered: hasOverlay && controls.length === 0,
    texts: [...written, ...shown('input')].map(wordsOf),
    isBusy: spinners.length > 0,
    isBlank: ![...written, ...spinners, ...shown('img, svg, canvas, video, object, input')].some(isInBody),
    hasFailed: shown('[role=alert]').some((notice) => /went wrong\s*retry/i.test(wordsOf(notice))),
  };
}
