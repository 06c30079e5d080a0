import axios from 'axios';
import { setConfig } from '@/core/config/configStore';
import { loginAPI } from '@/features/user/auth/api/login';
import type { SandboxControl } from '../sandbox/SandboxControl';
import type { Sandbox } from '../sandbox/startSandbox';

const SAHYADRI = '600000000000000110';

/** The journeys' own control needs `fetch`, which unit tests don't have. */
export type Control = Pick<SandboxControl, 'fail' | 'moveClock' | 'listRefusals'>;

/** Signs one of the operator's staff in, at work in the main fleet. */
export async function signInAsStaff({ url, settings, sampleUsers }: Omit<Sandbox, 'stop'>): Promise<Control> {
  const { username = '', password = '' } = sampleUsers.find(({ role }) => role === 'operator staff') ?? {};
  setConfig({ baseUrl: settings.BASE_URL });
  await loginAPI({ username, pwd: password });
  setConfig({ accountId: SAHYADRI });
  return {
    fail: (path, fault) => axios.post(`${url}control/faults`, { path, ...fault }),
    moveClock: (forward) => axios.post(`${url}control/clock`, { forward }),
    listRefusals: async () => (await axios.get(`${url}control/refusals`)).data,
  };
}
