import { buildConfig } from './buildConfig';

/** The first partner maker's build. */
export const isOrtexBuild = buildConfig.THIRD_PARTY === 'ortex';
/** The second partner maker's build. */
export const isZeltBuild = buildConfig.THIRD_PARTY === 'zelt';
export const isBrismarInstaller = buildConfig.INSTALLER_VARIANT === 'brismar';
export const isE2eTestRun = buildConfig.ENVIRONMENT === 'e2e';
