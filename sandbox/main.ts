import { parseArgs } from 'node:util';
import { startSandbox } from './startSandbox';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    seed: { type: 'string', default: '1' },
    vehicles: { type: 'string', default: '60' },
  },
});

async function main(): Promise<void> {
  const sandbox = await startSandbox({
    port: Number(values.port),
    seed: Number(values.seed),
    vehicles: Number(values.vehicles),
  });
  console.log(`Sandbox: ${sandbox.url}`);
  console.table(sandbox.sampleUsers);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void sandbox.stop());
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
