/**
 * A number in [0, 1) that depends on nothing but its arguments: the world's only chance. Whoever asks again for the
 * same thing gets the same answer, so nothing has to be remembered.
 */
export function draw(key: number, about: string, count = 0): number {
  let hash = key ^ Math.imul(count, 0x9e3779b1);
  for (let index = 0; index < about.length; index += 1) {
    hash = Math.imul(hash ^ about.charCodeAt(index), 0x01000193);
  }
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

export function drawBetween([low, high]: readonly [number, number], ...of: Parameters<typeof draw>): number {
  return low + (high - low) * draw(...of);
}

export function drawFrom<T>(choices: readonly T[], ...of: Parameters<typeof draw>): T {
  const choice = choices[Math.floor(draw(...of) * choices.length)];
  if (choice === undefined) throw new Error('Nothing to choose from');
  return choice;
}
