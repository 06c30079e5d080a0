import { startSandbox } from '../sandbox/startSandbox';

// A process of its own for tests of the app, whose stand-ins for a phone's globals the sandbox can't live with.
const startsAt = Date.parse('2026-03-11T10:00:00+05:30');
void startSandbox({ port: 0, seed: 1, vehicles: 60, startsAt }).then(({ url, settings, sampleUsers }) =>
  process.send?.({ url, settings, sampleUsers }),
);
process.on('disconnect', () => process.exit());
