import type { SampleUser } from '../sandbox/startSandbox';

/** What `npm start` and `npm run dev` tell. The address comes last, where it stays in sight. */
export function greeting(url: string, sampleUsers: readonly SampleUser[]): string {
  const firstOfRegion = sampleUsers.filter(({ region }, index) => region !== sampleUsers[index - 1]?.region);
  return [
    '',
    'On the login screen choose the region first: each knows its own users only.',
    '',
    ...firstOfRegion.map(
      ({ region, username, password }) => `  ${region.padEnd(8)}${username.padEnd(28)}${password}`,
    ),
    '',
    'In a wide window the page lists all sample users, and signs them in at a click.',
    '',
    `Marsolv runs at ${url}`,
  ].join('\n');
}
