import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';
import { withLock } from './withLock';

const name = `test-${process.pid}`;

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('holders take turns, also after one has failed', async () => {
  const events: string[] = [];
  const hold = (fails: boolean) =>
    withLock(name, 'Waiting.', async () => {
      events.push('in');
      await pause(20);
      events.push('out');
      if (fails) throw new Error('failed');
    });
  await Promise.allSettled([hold(true), hold(false), hold(false)]);
  expect(events).toEqual(['in', 'out', 'in', 'out', 'in', 'out']);
});

test('the lock of a process that was killed is free', async () => {
  const holdForEver = `require('./withLock').withLock('${name}', '', () => new Promise(() => console.log('held')))`;
  const holder = spawn(process.execPath, ['-e', holdForEver], { cwd: __dirname });
  await once(holder.stdout, 'data');
  const next = withLock(name, 'Waiting.', () => holder.killed);
  await pause(20);
  holder.kill('SIGKILL');
  expect(await next).toBe(true);
});
