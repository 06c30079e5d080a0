import { setTimeout as pause } from 'node:timers/promises';
import { SandboxControl } from '../../../sandbox/SandboxControl';
import { startSandbox } from '../../../sandbox/startSandbox';
import { Bundle } from './Bundle';
import { describeFaults } from './describeFaults';
import { Phone } from './Phone';
import { SERVICES } from './services';

type Steps = Record<string, () => unknown>;

interface Build {
  settings: Record<string, string>;
  /** What happens after the login. */
  goOn(phone: Phone, bundle: Bundle): Steps;
}

/** How an Indian registration plate begins. */
const PLATE = /^[A-Z]{2} \d{2} [A-Z]/;

const BUILDS = {
  operator: {
    settings: {},
    goOn: (phone, bundle) => ({
      'wait for the first vehicle card': () => phone.screen.waitFor(PLATE),
      'draw what the first screen has asked for': () => phone.waitForAnswers(),
      'load the other screens and their libraries': () => phone.load(bundle.listAppModules()),
    }),
  },
  installer: {
    settings: { INSTALLER_VARIANT: 'brismar' },
    goOn: (phone) => ({
      'wait for the landing screen': () => phone.screen.waitFor('Camera Calibration'),
      'let the phone tell its location': () => phone.waitForAnswers(),
      'begin an installation': () => {
        phone.screen.press('Camera Calibration');
        return phone.screen.waitFor('Connect Camera');
      },
      'draw what the pairing has asked for': () => phone.waitForAnswers(),
    }),
  },
} satisfies Record<string, Build>;

export type BuildName = keyof typeof BUILDS;

const isBuild = (name: string): name is BuildName => name in BUILDS;

/** Prints each step as it begins, so that the last one printed is the one that failed. */
async function signIn(): Promise<boolean> {
  const [platform, name = '', file] = process.argv.slice(2);
  if ((platform !== 'android' && platform !== 'ios') || !isBuild(name) || !file)
    throw new Error('Name a platform, a build and a bundle.');
  const build: Build = BUILDS[name];

  const sandbox = await startSandbox({ port: 0, seed: 1, vehicles: 10 });
  const [owner] = sandbox.sampleUsers;
  if (!owner) throw new Error('The sandbox has no sample users.');

  const bundle = new Bundle(file);
  const phone = new Phone(platform, { ...sandbox.settings, ...SERVICES, ...build.settings });
  const { screen } = phone;
  const steps: Steps = {
    'start, up to the login': () => {
      phone.start(bundle);
      return screen.waitFor('Password');
    },
    'sign in': () => {
      screen.type('Enter mobile number or email', owner.username);
      screen.type('Password', owner.password);
      screen.press('login');
    },
    ...build.goOn(phone, bundle),
  };

  for (const [title, step] of Object.entries(steps)) {
    console.log(`Step: ${title}`);
    await Promise.race([Promise.resolve().then(step).catch(phone.noteFault), phone.firstFault]);
    // Crash reporting holds an error back until it is sent; what follows from the error comes sooner.
    await pause(300);
    if (phone.faults.length > 0) break;
  }
  for (const refusal of await new SandboxControl(sandbox).listRefusals()) {
    phone.noteFault(`The sandbox refused: ${refusal}`);
  }
  if (phone.faults.length > 0) console.log(`\n${describeFaults(phone, bundle)}`);
  return phone.faults.length === 0;
}

signIn()
  .catch(console.log)
  .then((hasStarted) => process.exit(hasStarted ? 0 : 1));
