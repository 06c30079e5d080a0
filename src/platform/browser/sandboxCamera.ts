import { buildSettings } from '@/platform/buildSettings';

/** Where the sandbox plays the dash cameras that a browser can't reach by radio. */
export const SANDBOX_CAMERA_URL = buildSettings.SANDBOX_CAMERA_URL ?? '';

/** With a body it is a POST. Rejects unless the camera agrees. */
export async function askSandboxCamera(path: string, body?: object): Promise<Response> {
  if (!SANDBOX_CAMERA_URL) throw new Error('A browser reaches cameras only in the sandbox.');
  const answer = await fetch(
    `${SANDBOX_CAMERA_URL}${path}`,
    body && { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) },
  );
  if (!answer.ok) throw new Error(`The camera answered ${answer.status}.`);
  return answer;
}
