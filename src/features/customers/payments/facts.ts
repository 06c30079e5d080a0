/** Told while a payment is being received. They give no figures, since the app knows none of the operator's totals. */
const FACTS = [
  'Marsolv keeps count of the kilometres that its fleets drive.',
  'Marsolv tracks the fuel that vehicles use, and what that fuel is worth.',
  'Marsolv detects fuel theft, and tells what the stolen fuel was worth.',
  'Marsolv catches critical faults as vehicles report them.',
  'Marsolv adds up the hours that engines spend idling.',
  'Marsolv shows how much fuel is wasted while idling.',
  'Marsolv counts the hours that vehicles spend free running.',
  'Marsolv warns of faults early, to help avert the cost of a breakdown.',
  'Marsolv measures the kilometres that vehicles cover while free running.',
];

/** Adds a fact that the cycle hasn't had yet; a full cycle starts anew. The last one is on screen. */
export function withNextFact(cycle: readonly string[]): string[] {
  const told = cycle.length < FACTS.length ? cycle : [];
  const untold = FACTS.filter((fact) => !told.includes(fact));
  return [...told, ...untold.splice(Math.floor(Math.random() * untold.length), 1)];
}
