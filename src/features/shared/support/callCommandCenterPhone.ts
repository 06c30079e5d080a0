import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { isOrtexBuild } from '@/core/env/variants';
import { openUrl } from '@/platform/urls';

const DEFAULT_PHONE_NUMBER = isOrtexBuild
  ? buildConfig.ORTEX_SUPPORT_PHONE
  : buildConfig.COMMAND_CENTER_PHONE_NUMBER;

/** The region's support number; a region that names an empty one has none. */
export const getCommandCenterPhoneNumber = () => getConfig().supportInfo?.phone ?? DEFAULT_PHONE_NUMBER;

/** Opens the dialler; a device without one stays as it is. */
export async function callCommandCenterPhone(): Promise<void> {
  await openUrl(`tel://${getCommandCenterPhoneNumber().replace(/\s/g, '')}`).catch(() => {});
}
