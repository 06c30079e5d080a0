import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

/** Reports the type errors of a folder; the whole project is read, since types cross folders. */
export async function checkTypes(project: string, folder = '.'): Promise<Outcome> {
  const { succeeded, output } = await runTool('tsc', ['--project', project, '--pretty', 'false']);
  if (succeeded) return oneOutcome('');
  // Further lines of a message are indented under its first.
  const messages = output.trim().split(/\n(?!\s)/);
  const isElsewhere = (message: string) =>
    /^[^\s(]+\(\d+,\d+\): /.test(message) && !message.startsWith(folder);
  return oneOutcome(messages.filter((message) => folder === '.' || !isElsewhere(message)).join('\n'));
}
