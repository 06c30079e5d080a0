import { createHash } from 'node:crypto';
import type { Page } from '@playwright/test';
import type { Control, View } from './look';
import { withoutFigures } from './withoutFigures';

const TEXTS = ['1', '12', '250', '0', '-5', '1.5', '99999999999', 'MH', 'Pune', ' ', `a&b=%/#?'(\\`, ''];
/** Half of the time a field gets what fits it, or no walk would get past certain forms. The serial is a spare camera's. */
const SERIAL = 'CAM0000001';
const NUMBER = '120';
const TAP_BESIDE = 'tap beside the overlay';
const SCROLL_TABS = 'scroll the tabs';
const WAY_BACK = /^(back|close|cancel)\b/i;
const WAY_OUT = /^(log|sign) ?out$/i;

/** After so many steps on one screen the walk counts as stuck. */
const LONGEST_STAY = 50;
/** So often the walk heads home, or one corner of the app would take all of it. */
const HOMEWARD_EVERY = 30;
const STEPS_HOME = 4;
/** Of the steps that have no aim; the rest are presses. */
const SHARES = { tabs: 0.06, escape: 0.03, scroll: 0.08, drag: 0.05 };

const keyOf = ({ screen }: View, { name, x, y }: Control) => `${screen} ${withoutFigures(name) || [x, y]}`;

/** Chooses and takes the steps of a walk. It knows no screen by name, and is drawn to what it has seen least. */
export class Wanderer {
  /** What it has done, a line a step. */
  readonly trail: string[] = [];
  /** Steps on each screen; presses of each control, of each kind and of each name. */
  private readonly counts = new Map<string, number>();
  private readonly leadsTo = new Map<string, View>();
  /** Names of controls to press next; the walk skips to the last one that is offered. */
  private wayAgain: string[] = [];
  private way: string[] = [];
  private wayDone = 0;
  private startsAnew = false;
  private stepsBack = 0;
  private lastPressed = '';
  private lastArrival = 0;

  constructor(
    private readonly page: Page,
    private readonly seed: string,
    private readonly signIn: () => Promise<void>,
    private readonly settle: () => Promise<View>,
  ) {}

  /** Goes from the app's start by the controls whose names hold these words, each as soon as it is offered. */
  setOut(way: string[]): void {
    this.way = way.map((words) => words.toLowerCase());
    this.wayDone = 0;
    this.startsAnew = this.trail.length > 0;
  }

  /** What is left of the way that the walk was sent on. */
  get wayLeft(): string[] {
    return this.way.slice(this.wayDone);
  }

  /** Takes one step, and gives the screen that it ends on. */
  async stepFrom(from: View): Promise<View> {
    this.addOne(from.screen);
    const [done, pressed] = await this.act(from);
    this.trail.push(`${this.trail.length + 1}. ${from.screen}: ${done}`);
    const to = await this.settle();
    if (to.screen !== from.screen) this.lastArrival = this.trail.length;
    if (pressed) this.remember(from, pressed, to);
    return to;
  }

  private count = (what: string) => this.counts.get(what) ?? 0;
  private addOne = (what: string) => this.counts.set(what, this.count(what) + 1);

  /** From 0 to 1, by hash and not in sequence: one control more on a screen leaves the others' lots alone. */
  private lot(about: string): number {
    return (
      createHash('sha1').update(`${this.seed} ${this.trail.length} ${about}`).digest().readUInt32BE() /
      2 ** 32
    );
  }

  private remember(from: View, pressed: Control, to: View): void {
    this.addOne(keyOf(from, pressed));
    this.addOne(pressed.kind);
    this.addOne(pressed.name);
    this.leadsTo.set(keyOf(from, pressed), to);
    // Second visits are where screens go wrong: leave a new one at once, and come the same way again.
    if (!this.count(to.screen)) {
      this.stepsBack = 1;
      this.wayAgain = [this.lastPressed, pressed.name].filter(Boolean);
    }
    this.lastPressed = pressed.name;
  }

  /** Highest for a kind never pressed; then for what is pressed least, or leads to what is seen least. */
  private appeal(view: View, control: Control): number {
    if (WAY_BACK.test(control.name)) return 0.15;
    // Each costs a login.
    if (WAY_OUT.test(control.name)) return 0.01;
    const { count } = this;
    const alike = (one: Control) => view.controls.filter(({ kind }) => kind === one.kind).length;
    if (!count(control.kind)) return 10 / alike(control);
    const key = keyOf(view, control);
    const next = this.leadsTo.get(key) ?? view;
    const pull = (1 + count(view.screen)) / (1 + count(next.screen));
    const elsewhere = count(control.name) - count(key);
    const own =
      pull / (1 + count(key)) ** 2 / (1 + elsewhere) / Math.sqrt(alike(control) + count(control.kind));
    const menu = next.screen === view.screen ? next.controls.filter((one) => !alike(one)) : [];
    const untried = menu.filter((one) => !count(keyOf(view, one)));
    return own + Math.min(untried.length, 5) / Math.sqrt(1 + count(key));
  }

  /** A draw in which each control's chance is as great as its appeal. */
  private draw(view: View): Control | undefined {
    const ranks = view.controls.map((one) => this.lot(keyOf(view, one)) ** (1 / this.appeal(view, one)));
    return view.controls[ranks.indexOf(Math.max(...ranks))];
  }

  /** What comes next on the way; where that isn't offered, the walk may press any earlier control to get there. */
  private followWay({ controls }: View, mayTurnBack: boolean): Control | undefined {
    const [next] = this.wayLeft;
    if (next === undefined) return undefined;
    const find = (words: string) => {
      const matches = controls.filter(({ name }) => name.toLowerCase().includes(words));
      return matches.find(({ name }) => name.length === words.length) ?? matches[0];
    };
    const offered = find(next);
    if (offered) this.wayDone++;
    if (offered || !mayTurnBack) return offered;
    const earlier = this.way.slice(0, this.wayDone).flatMap((words) => find(words) ?? []);
    if (earlier.length === 0) this.stepsBack = 1;
    return earlier[Math.floor(this.lot('way') * earlier.length)];
  }

  /** The next control on the way back, or on the way to a second visit. */
  private findAim(view: View): Control | undefined {
    if ((this.trail.length + 1) % HOMEWARD_EVERY === 0) this.stepsBack = STEPS_HOME;
    const goesBack = this.stepsBack > 0 || view.isBlank || view.hasFailed;
    const back = goesBack ? view.controls.findLast(({ name }) => WAY_BACK.test(name)) : undefined;
    this.stepsBack = back ? this.stepsBack - 1 : 0;
    if (back) return back;
    const offered = this.wayAgain.map((name) => view.controls.find((control) => control.name === name));
    const again = offered.findLast(Boolean);
    this.wayAgain = again ? this.wayAgain.slice(offered.indexOf(again) + 1) : [];
    return again;
  }

  private async act(view: View): Promise<[done: string, pressed?: Control]> {
    const { page } = this;
    if (await page.getByPlaceholder(/mobile number or email/i).count()) {
      await page.evaluate(() => localStorage.clear());
      await this.signIn();
      return ['sign in again'];
    }
    // Few overlays have a button that closes them.
    const isWorn = view.hasOverlay && view.controls.every((one) => this.count(keyOf(view, one)) > 1);
    if (isWorn && !this.trail.at(-1)?.endsWith(TAP_BESIDE)) {
      await page.mouse.click(2, 100);
      return [TAP_BESIDE];
    }
    const drawn = this.draw(view);
    if (!drawn || this.startsAnew || this.trail.length > this.lastArrival + LONGEST_STAY) {
      this.lastArrival = this.trail.length;
      this.startsAnew = false;
      await page.goto('/');
      return ['start the app anew'];
    }
    // A bar may have more tabs than fit.
    const hasScrolled = this.trail.at(-1)?.endsWith(SCROLL_TABS);
    const tab = hasScrolled ? undefined : view.controls.find(({ kind }) => kind.startsWith('tab '));
    const onWay = this.followWay(view, !tab);
    if (tab && !onWay && (this.wayLeft.length > 0 || this.lot('tabs') < SHARES.tabs)) {
      await page.mouse.move(tab.x, tab.y);
      await page.mouse.wheel(600, 0);
      return [SCROLL_TABS];
    }
    const aim = onWay ?? this.findAim(view);
    const dice = this.lot('what to do');
    const { escape: back, scroll, drag } = SHARES;
    if (aim || dice >= back + scroll + drag) return [await this.press(aim ?? drawn), aim ?? drawn];
    if (dice >= back) return [await this.move(dice < back + scroll ? 'scroll' : 'drag')];
    await page.keyboard.press('Escape');
    return ['Escape'];
  }

  private async move(way: 'scroll' | 'drag'): Promise<string> {
    const { mouse } = this.page;
    const { width = 0, height = 0 } = this.page.viewportSize() ?? {};
    const y = Math.round(height * (0.25 + 0.7 * this.lot('where')));
    const distance = this.lot('way') < 0.75 ? 600 : -600;
    await mouse.move(width / 2, y);
    if (way === 'scroll') {
      await mouse.wheel(0, distance);
      return `scroll by ${distance} at ${y}`;
    }
    await mouse.down();
    await mouse.move(width / 2, Math.min(Math.max(y - distance, 70), height - 15), { steps: 6 });
    await mouse.up();
    return `drag by ${-distance} from ${y}`;
  }

  private async press({ x, y, name, isField, isNumeric }: Control): Promise<string> {
    const { mouse, keyboard } = this.page;
    await mouse.click(x, y);
    if (!isField) return `press "${name}" at ${x}, ${y}`;
    const fitting = /serial/i.test(name) ? SERIAL : isNumeric ? NUMBER : undefined;
    const anyText = TEXTS[Math.floor(this.lot('text') * TEXTS.length)] ?? '';
    const text = this.lot('fits') < 0.5 ? (fitting ?? anyText) : anyText;
    await keyboard.press('ControlOrMeta+a');
    await (text ? keyboard.insertText(text) : keyboard.press('Delete'));
    if (this.lot('submit') < 0.5) await keyboard.press('Enter');
    return `type "${text}" into "${name}"`;
  }
}
