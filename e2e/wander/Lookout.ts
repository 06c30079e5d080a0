import type { Page, Request } from '@playwright/test';
import type { SandboxControl } from '../../sandbox/SandboxControl';
import { look, type View } from './look';
import { withoutFigures } from './withoutFigures';

/** Milliseconds that a screen may stay blank or busy with no request under way; some ask again every five seconds. */
const PATIENCE = 8_000;
const LONGEST_WAIT = 30_000;
/** A screen whose controls never rest, such as a map with moving vehicles, is taken as it is after so long. */
const LONGEST_MOVEMENT = 1_500;
const LOOK_EVERY = 100;
/** The app takes no tap for so long after something has appeared, and all of its controls seem covered. */
const SHIELDED = 400;
const QUIET_TIME = 50;

const BROKEN_TEXT = /NaN|Infinity|[Uu]ndefined|UNDEFINED|\b([Nn]ull|NULL)\b|\[object |Invalid Date|\{\{/;

/** What is a fault only if it lasts. */
function lastingFault({ isBlank, isBusy, isCovered, controls }: View, wasCovered: boolean): string {
  if (isBlank) return 'the screen is blank';
  if (isBusy) return 'a spinner stays, with no request under way';
  if (isCovered) return wasCovered ? 'a tap beside the overlay leaves it open' : '';
  return controls.length === 0 ? 'nothing can be pressed' : '';
}

const keyOf = ({ screen }: View, fault: string) => `${screen}: ${withoutFigures(fault).split(/[?\n]/)[0]}`;

/** Watches the page and the sandbox for whatever is broken. */
export class Lookout {
  /** Each fault once, however often it was met. */
  readonly findings = new Map<string, string>();
  private readonly errors: string[] = [];
  private readonly requests = new Set<Request>();
  private lastAnswer = 0;
  private refusalsSeen = 0;
  private wasCovered = false;

  constructor(
    private readonly page: Page,
    private readonly sandbox: SandboxControl,
  ) {
    const end = (request: Request) => {
      if (this.requests.delete(request)) this.lastAnswer = Date.now();
    };
    page.on('request', (request) => {
      // The stream of pushes never ends.
      if (request.resourceType() !== 'eventsource') this.requests.add(request);
    });
    page.on('requestfinished', end).on('requestfailed', end);
    page.on('domcontentloaded', () => this.requests.clear());
    page.on('pageerror', (error) => this.errors.push(error.stack || error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') this.errors.push(`${message.text()} (${message.location().url})`);
    });
  }

  private quietSince = () => (this.requests.size > 0 ? Date.now() : this.lastAnswer);

  /** Looks until the controls stand still and nothing loads, or patience is at its end. */
  async settle(): Promise<View> {
    const start = Date.now();
    let placesBefore = '';
    let coveredSince = 0;
    while (Date.now() < start + LONGEST_WAIT) {
      await this.page.waitForTimeout(LOOK_EVERY);
      // The app may be restarting.
      const view = await this.page.evaluate(look).catch(() => undefined);
      if (!view) continue;
      const places = view.controls.map(({ x, y }) => [x, y]).join();
      const isStill = places === placesBefore && Date.now() > this.quietSince() + QUIET_TIME;
      const fault = lastingFault(view, this.wasCovered);
      coveredSince = view.isCovered ? coveredSince || Date.now() : 0;
      const isShielded = Date.now() < coveredSince + SHIELDED;
      const isSettled =
        fault && !this.findings.has(keyOf(view, fault))
          ? Date.now() > Math.max(start, this.quietSince()) + PATIENCE
          : !isShielded && (isStill || Date.now() > start + LONGEST_MOVEMENT);
      if (isSettled) return view;
      placesBefore = places;
    }
    return this.page.evaluate(look);
  }

  /** The faults of a settled screen, and of the way to it, that weren't known yet. */
  async findNewFaults(view: View): Promise<string[]> {
    const refusals = (await this.sandbox.listRefusals()).slice(this.refusalsSeen);
    this.refusalsSeen += refusals.length;
    const faults = [
      ...this.errors.splice(0),
      ...refusals,
      ...view.texts.filter((text) => BROKEN_TEXT.test(text)).map((text) => `it reads "${text}"`),
      lastingFault(view, this.wasCovered),
      view.hasFailed ? 'an error boundary stands' : '',
    ];
    this.wasCovered = view.isCovered;
    const known = this.findings.size;
    for (const fault of faults.filter(Boolean)) {
      const key = keyOf(view, fault);
      if (!this.findings.has(key)) this.findings.set(key, `${view.screen}: ${fault}`);
    }
    return [...this.findings.values()].slice(known);
  }
}
