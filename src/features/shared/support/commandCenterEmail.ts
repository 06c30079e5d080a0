import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { isOrtexBuild } from '@/core/env/variants';
import { openUrl } from '@/platform/urls';

const CUSTOMER_SUPPORT_EMAIL = isOrtexBuild
  ? buildConfig.ORTEX_SUPPORT_EMAIL
  : buildConfig.COMMAND_CENTER_EMAIL;

/** The region's support address; a region that names an empty one has none. */
export const getCommandCenterEmail = () => getConfig().supportInfo?.email ?? CUSTOMER_SUPPORT_EMAIL;

/** Opens a new mail; a device without a mail app stays as it is. */
export async function commandCenterEmail(): Promise<void> {
  await openUrl(`mailto:${getCommandCenterEmail()}`).catch(() => {});
}
