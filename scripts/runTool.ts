import { spawn } from 'node:child_process';
import { join } from 'node:path';

interface ToolRun {
  succeeded: boolean;
  output: string;
}

/** Runs a tool of node_modules/.bin and keeps what it prints. */
export function runTool(
  tool: string,
  args: string[],
  variables: Record<string, string | undefined> = {},
): Promise<ToolRun> {
  return new Promise((resolve, reject) => {
    const child = spawn(join('node_modules/.bin', tool), args, {
      env: { ...process.env, FORCE_COLOR: process.stdout.isTTY ? '1' : '0', ...variables },
      shell: process.platform === 'win32',
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const chunks: Buffer[] = [];
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (chunk) => chunks.push(chunk));
    child.on('error', reject);
    child.on('close', (code) => resolve({ succeeded: code === 0, output: Buffer.concat(chunks).toString() }));
  });
}
