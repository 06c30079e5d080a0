import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

/** Reports the type errors of the folders, or all; the whole project is read, since types cross folders. */
export async function checkTypes(project: string, folders = ['']): Promise<Outcome> {
  const { succeeded, output } = await runTool('tsc', ['--project', project, '--pretty', 'false']);
  if (succeeded) return oneOutcome('');
  // Further lines of a message are indented under its first.
  const messages = output.trim().split(/\n(?!\s)/);
  const isElsewhere = (message: string) =>
    /^[^\s(]+\(\d+,\d+\): /.test(message) && !folders.some((folder) => message.startsWith(folder));
  return oneOutcome(messages.filter((message) => !isElsewhere(message)).join('\n'));
}
