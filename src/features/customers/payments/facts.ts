/** Told while a payment is being received. */
export const FACTS = [
  'Marsolv has tracked more than 5 billion kilometres on the road.',
  'Marsolv has tracked more than 1 billion litres of fuel, worth over ₹9,000 crore.',
  'Marsolv has detected more than 20 million litres of stolen fuel, worth over ₹180 crore.',
  'Marsolv has caught more than 1 million critical faults.',
  'Marsolv has captured more than 40 million hours of idling.',
  'Marsolv has tracked more than 60 million litres of fuel wasted while idling.',
  'Marsolv has captured more than 3 million hours of free running.',
  'Marsolv has averted breakdowns that would have cost over ₹250 crore.',
  'Marsolv has tracked more than 100 million kilometres of free running.',
];

/** Adds a fact that the cycle hasn't had yet; a full cycle starts anew. The last one is on screen. */
export function withNextFact(cycle: readonly string[]): string[] {
  const told = cycle.length < FACTS.length ? cycle : [];
  const untold = FACTS.filter((fact) => !told.includes(fact));
  return [...told, ...untold.splice(Math.floor(Math.random() * untold.length), 1)];
}
