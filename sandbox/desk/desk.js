const { sandbox, roomy } = document.documentElement.dataset;
const phone = document.querySelector('#phone');
const status = document.querySelector('[role=status]');

/** What the app's login calls the sandbox's regions, where it differs. */
const REGION_LABELS = { Europe: 'EU' };
/** Milliseconds. */
const PATIENCE = 30_000;
const LOOK_EVERY = 50;

const currentFrame = () => phone.querySelector('iframe');

/** The frame lies on its side while the app's page wishes for it. */
function followOrientation(frame) {
  const root = frame.contentDocument.documentElement;
  const turn = () => frame.classList.toggle('landscape', root.dataset.orientation === 'landscape');
  new MutationObserver(turn).observe(root, { attributeFilter: ['data-orientation'] });
  turn();
}

function startApp(search = '') {
  const frame = Object.assign(document.createElement('iframe'), { title: 'Marsolv', src: `/${search}` });
  frame.addEventListener('load', () => {
    followOrientation(frame);
    frame.focus();
  });
  phone.replaceChildren(frame);
  return frame;
}

/** Steps off the entry that the app keeps for its back key: left behind, it would take a Back of its own. */
async function stopApp() {
  const { history } = currentFrame().contentWindow;
  if (history.state?.isSpare) {
    const moved = new Promise((resolve) => {
      currentFrame().contentWindow.addEventListener('popstate', resolve, { once: true });
    });
    // The app would return to it.
    history.go = () => {};
    history.back();
    await moved;
  }
  phone.replaceChildren();
}

const findIn = (frame, selector, text = /(?:)/) =>
  [...(frame.contentDocument?.querySelectorAll(selector) ?? [])].find(({ textContent }) =>
    text.test(textContent),
  );

/** Rejects when the element doesn't come, or another start of the app has taken the frame's place. */
async function waitFor(frame, selector, text) {
  const end = performance.now() + PATIENCE;
  while (frame.isConnected && performance.now() < end) {
    const element = findIn(frame, selector, text);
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
async function signIn(frame, { region, username, password }) {
  const name = await waitFor(frame, 'input[placeholder*="mobile number or email" i]');
  const label = new RegExp(`^${REGION_LABELS[region] ?? region}$`);
  // The partners' builds have one region.
  const regions = findIn(frame, '[role=combobox]');
  if (regions) {
    regions.click();
    (await waitFor(frame, '[role=menuitem] *', label)).click();
    await waitFor(frame, '[role=combobox] *', label);
  }
  type(name, username);
  type(await waitFor(frame, 'input[type=password]'), password);
  (await waitFor(frame, '[role=button]:not([aria-disabled=true])', /^(log|sign) ?in$/i)).click();
}

/** Gives what there is to tell. */
async function operate({ post, read, deliver }) {
  const frame = currentFrame();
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
  const frame = startApp();
  signIn(frame, user).catch(({ message }) => {
    if (frame.isConnected) status.textContent = message;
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

if (matchMedia(roomy).matches) startApp(location.search);
else location.replace(`/${location.search}`);
