const { sandbox, roomy } = document.documentElement.dataset;
const phone = document.querySelector('#phone');
const status = document.querySelector('[role=status]');

/** What the app's login calls the sandbox's regions, where it differs. */
const REGION_LABELS = { Europe: 'EU' };
/** Milliseconds. */
const PATIENCE = 30_000;
const LOOK_EVERY = 50;

/** The phone's screen. All starts of the app share it: with a new frame for each, Safari's engine loses its history. */
const frame = Object.assign(document.createElement('iframe'), { title: 'Marsolv' });
/** How often the app has been started: what is done for one start ends with the next. */
let starts = 0;

/** The frame lies on its side while the app's page wishes for it. */
function followOrientation() {
  const root = frame.contentDocument?.documentElement;
  if (!root) return;
  const turn = () => frame.classList.toggle('landscape', root.dataset.orientation === 'landscape');
  new MutationObserver(turn).observe(root, { attributeFilter: ['data-orientation'] });
  turn();
}

const next = (target, event) =>
  new Promise((resolve) => target.addEventListener(event, resolve, { once: true }));

function startApp(search = '') {
  starts += 1;
  frame.contentWindow.location.replace(`/${search}`);
}

/** Steps off the entry that the app keeps for its back key: left behind, it would take a Back of its own. */
async function stopApp() {
  const { contentDocument, contentWindow } = frame;
  // Without a document it shows the browser's own page for a server that doesn't answer.
  if (contentDocument && contentWindow.history.state?.isSpare) {
    const moved = next(contentWindow, 'popstate');
    // The app would return to it.
    contentWindow.history.go = () => {};
    contentWindow.history.back();
    await moved;
  }
  contentWindow.location.replace('about:blank');
  // A start that it interrupts may still end with a load of its own.
  do await next(frame, 'load');
  while (frame.contentDocument?.URL !== 'about:blank');
}

const findInApp = (selector, text = /(?:)/) =>
  [...(frame.contentDocument?.querySelectorAll(selector) ?? [])].find(({ textContent }) =>
    text.test(textContent),
  );

/** Rejects when the element doesn't come, or the app has been started again since. */
async function waitFor(start, selector, text) {
  const end = performance.now() + PATIENCE;
  while (start === starts && performance.now() < end) {
    const element = findInApp(selector, text);
    if (element) return element;
    await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY));
  }
  throw new Error('The login form did not appear.');
}

/** React overlooks a value that is assigned to the element itself. */
function type(input, text) {
  Object.getOwnPropertyDescriptor(Object.getPrototypeOf(input), 'value').set.call(input, text);
  input.dispatchEvent(new Event('input', { bubbles: true }));
}

/** Starts the app as on a new phone and fills in its login, as a person would. */
async function signIn(start, { region, username, password }) {
  const name = await waitFor(start, 'input[placeholder*="mobile number or email" i]');
  const label = new RegExp(`^${REGION_LABELS[region] ?? region}$`);
  // The partners' builds have one region.
  const regions = findInApp('[role=combobox]');
  if (regions) {
    regions.click();
    (await waitFor(start, '[role=menuitem] *', label)).click();
    await waitFor(start, '[role=combobox] *', label);
  }
  type(name, username);
  type(await waitFor(start, 'input[type=password]'), password);
  (await waitFor(start, '[role=button]:not([aria-disabled=true])', /^(log|sign) ?in$/i)).click();
}

/** Gives what there is to tell. */
async function operate({ post, read, deliver }) {
  frame.focus();
  if (read) return (await (await fetch(`${sandbox}control/${read}`)).json()).text;
  if (deliver) {
    frame.contentWindow.marsolvPlatform.deliver(...deliver);
    return 'done';
  }
  const [path, body] = post;
  const response = await fetch(`${sandbox}control/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (response.ok) return 'done';
  const { reason } = await response.json().catch(() => ({}));
  throw new Error(reason ?? `The sandbox answered ${response.status}.`);
}

async function startAs(user) {
  // The running app would go on writing to its storage.
  await stopApp();
  localStorage.clear();
  startApp();
  const start = starts;
  signIn(start, user).catch(({ message }) => {
    if (start === starts) status.textContent = message;
  });
}

/** Two changes of user at once would step back twice, and off the page. */
let lastStart = Promise.resolve();

for (const button of document.querySelectorAll('[data-user]')) {
  button.addEventListener('click', () => {
    document.querySelector('[aria-current]')?.removeAttribute('aria-current');
    button.setAttribute('aria-current', 'true');
    status.textContent = '';
    lastStart = lastStart.then(() => startAs(JSON.parse(button.dataset.user)));
  });
}

for (const button of document.querySelectorAll('[data-control]')) {
  button.addEventListener('click', async () => {
    const control = JSON.parse(button.dataset.control);
    const outcome = await operate(control).catch(({ message }) => message);
    status.textContent = `${control.label}: ${outcome}`;
  });
}

addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') void operate({ deliver: ['backKey', null] });
});

if (matchMedia(roomy).matches) {
  frame.addEventListener('load', () => {
    followOrientation();
    frame.focus();
  });
  phone.append(frame);
  startApp(location.search);
} else location.replace(`/${location.search}`);
