import { buildConfig } from '@/core/env/buildConfig';

const infoStartTime = Number(buildConfig.OUTAGE_INFO_START_TIME);
const infoEndTime = Number(buildConfig.OUTAGE_INFO_END_TIME);

/** Where the device's clock stands to the announced outage. */
export function useOutageInfo() {
  const now = Date.now();
  if (now < infoStartTime) return { status: 'pre_outage' } as const;
  return { status: now <= infoEndTime ? 'general_info' : 'post_outage' } as const;
}
