import { readdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { type Figure, formatFigures, isOverBudget, middleOf } from './bench/harness/figures';
import type { Measurement } from './bench/harness/measurement';
import { runMeasurement } from './bench/harness/runMeasurement';
import { buildForBrowser } from './buildForBrowser';
import { findChromium } from './findChromium';
import { UserError } from './UserError';

/** Each file directly in the folder is one measurement. */
const listMeasurements = () =>
  readdirSync('scripts/bench').flatMap((file) => /^(\w+)\.ts$/.exec(file)?.[1] ?? []);

/** Measures the app on a slowed-down processor; everything, or what is named: npm run bench -- start */
export async function main(named: string[]): Promise<void> {
  const known = listMeasurements();
  if (named.some((name) => !known.includes(name))) {
    throw new UserError(`The measurements are: ${known.join(', ')}`);
  }
  const executablePath = findChromium();
  const build = process.env.BROWSER_BUILD ?? (await buildForBrowser());
  // When the browser collects garbage is chance, and on a slowed-down processor it takes up to 150 ms. So it never has
  // to within a measurement: neither in quiet spells, of its own accord, nor for want of room.
  const args = ['--js-flags=--no-memory-reducer --initial-old-space-size=512'];
  const browser = await chromium.launch({ executablePath, args });
  try {
    for (const name of named.length > 0 ? named : known) {
      const { measurement }: { measurement: Measurement } = require(`./bench/${name}.ts`);
      const runs: Figure[][] = [];
      while (runs.length < (measurement.runs ?? 1))
        runs.push(await runMeasurement(measurement, browser, build));
      const figures = middleOf(runs);
      console.log(`\n${name}\n${formatFigures(figures)}`);
      if (figures.some(isOverBudget)) process.exitCode = 1;
    }
  } finally {
    await browser.close();
  }
}
