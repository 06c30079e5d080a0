/*
 * Builds the sandbox's desk as one string of HTML, and adds a script to the app's own page that
 * sends roomy windows there. The sample users, sorted by region, and the control groups become
 * buttons that carry their data as JSON in an attribute. The inlined `desk.js` parses that JSON on
 * a click. The added script leaves a framed page alone, or the app inside the desk would be sent
 * to the desk again.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Sandbox } from '../startSandbox';
import { CONTROL_GROUPS, type ControlGroup } from './controls';

export const DESK_PATH = '/desk';

/** A window that no phone has, whichever way it is held. */
const ROOMY = '(min-width: 600px) and (min-height: 500px)';

/** Makes the app's page hand a roomy window over to the desk, which shows that same page in its frame. */
export const withWayToDesk = (html: string): string =>
  html.replace(
    '</head>',
    `<script>if (self === top && location.pathname === '/' && matchMedia('${ROOMY}').matches) {
      stop();
      location.replace('${DESK_PATH}' + location.search);
    }</script></head>`,
  );

/**
 * It replaces in one pass, so the ampersands it writes aren't escaped again: a double quote
 * becomes `&#34;`. The browser decodes that in the attribute, and the JSON parses as before.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
/**
 * Looks in this module's own folder. The text goes into the page unescaped, so a closing style or
 * script tag within it would end its element early.
 */
const read = (name: string) => readFileSync(join(__dirname, name), 'utf8');

/**
 * The first region starts unfolded, and the shared `name` lets the browser keep just one open at a
 * time.
 */
function usersOf(region: string, index: number, users: Sandbox['sampleUsers']): string {
  const buttons = users
    .filter((user) => user.region === region)
    .map(
      (user) => `<button class="user" data-user="${escaped(JSON.stringify(user))}">
        <b>${escaped(user.role)}</b> <span>${escaped(user.username)}</span>
      </button>`,
    );
  return `<details name="region" ${index === 0 ? 'open' : ''}>
    <summary>${escaped(region)} <span>${buttons.length} people</span></summary>
    <div class="users">${buttons.join('')}</div>
  </details>`;
}

function groupOf({ title, hint, controls }: ControlGroup): string {
  const buttons = controls.map(
    (control) =>
      `<button data-control="${escaped(JSON.stringify(control))}">${escaped(control.label)}</button>`,
  );
  return `<fieldset>
    <legend>${escaped(title)}</legend>
    ${hint ? `<p>${escaped(hint)}</p>` : ''}
    <div>${buttons.join('')}</div>
  </fieldset>`;
}

/** The app in a phone-sized frame, between the sample users and the controls. */
export function deskPage({ url, sampleUsers }: Pick<Sandbox, 'url' | 'sampleUsers'>): string {
  // A Set keeps the order of first appearance, so the order of the sample users decides which
  // region comes first.
  const regions = [...new Set(sampleUsers.map(({ region }) => region))];
  // `desk.js` puts `control/` straight after the address in `data-sandbox`, so `url` has to end
  // with a slash.
  return `<!doctype html>
<html lang="en" data-sandbox="${escaped(url)}" data-roomy="${ROOMY}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Marsolv sandbox</title>
<link rel="icon" href="/favicon.ico">
<style>${read('desk.css')}</style>
<aside id="people">
  <h1>Marsolv <span>sandbox</span></h1>
  <p>Choose somebody to sign in as. By hand, choose the region first; the password is
    <code>${escaped(sampleUsers[0]?.password ?? '')}</code>.</p>
  ${regions.map((region, index) => usersOf(region, index, sampleUsers)).join('')}
</aside>
<main id="phone"></main>
<aside id="controls">
  <h2>Around the phone</h2>
  ${CONTROL_GROUPS.map(groupOf).join('')}
  <p role="status"></p>
</aside>
<script type="module">${read('desk.js')}</script>
</html>`;
}
