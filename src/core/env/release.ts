import { buildConfig } from './buildConfig';
import { getAppId } from './identity';

/** Names this release in crash reports; nothing separates id and version there. */
export const getAppReleaseVersion = () =>
  `${getAppId(buildConfig)}${buildConfig.VERSION_NAME}+${buildConfig.VERSION_CODE}`;
