import { parseArgs } from 'node:util';
import { planWalks, type WalkOptions } from '../e2e/wander/planWalks';
import { findChromium } from './findChromium';
import { playwright } from './playwright';
import { UserError } from './UserError';

const TEXT = { type: 'string' } as const;
const OPTIONS = { user: TEXT, build: TEXT, seed: TEXT, steps: TEXT, via: TEXT };

function parseOptions(args: string[]): WalkOptions {
  try {
    return parseArgs({ args, options: OPTIONS }).values;
  } catch {
    throw new UserError(`The options are: -- --${Object.keys(OPTIONS).join(' … --')} …`);
  }
}

/**
 * Presses whatever is on screen and tells what breaks; as every kind of user and in every build, unless some are named:
 * npm run wander -- --user meera,divya --build ortex --seed 1,2 --steps 500
 * To spend the steps in certain corners, name the controls that lead there: --via "Menu>Subscriptions,Menu>Alerts"
 */
export async function main(args: string[]): Promise<void> {
  const options = parseOptions(args);
  console.log(`Walks to take: ${planWalks(options).length}`);
  findChromium();
  const variables = Object.entries(options).map(([name, value]) => [`WANDER_${name.toUpperCase()}`, value]);
  playwright('e2e/wander', [], Object.fromEntries(variables));
}
