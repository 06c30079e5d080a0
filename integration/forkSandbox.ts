import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { closeEra } from '@/core/http/sessionEra';
import type { Sandbox } from '../sandbox/startSandbox';

/** Runs a sandbox beside the tests of a file. The function that it gives tells its addresses once they have begun. */
export function forkSandbox(): () => Omit<Sandbox, 'stop'> {
  let backEnd: ChildProcess;
  let sandbox: Omit<Sandbox, 'stop'>;

  beforeAll(async () => {
    backEnd = fork(require.resolve('./sandboxProcess'), { execArgv: ['--import', 'tsx'] });
    [sandbox] = await once(backEnd, 'message');
  }, 60_000);

  afterAll(() => {
    closeEra();
    backEnd.kill();
  });

  return () => sandbox;
}
