import { getWebOrigin } from '@/platform/urls';
import { buildConfig } from './buildConfig';

const isOriginAmong = (words: string) =>
  words.split(',').some((word) => word !== '' && getWebOrigin()?.includes(word));

/** The web portal's "blue" environment has reports of its own. A phone is never in it. */
export const isLocationOriginForBlueEnv = () => isOriginAmong(buildConfig.BLUE_HOST_WORDS);

export const portalEnv = () =>
  isLocationOriginForBlueEnv() || isOriginAmong(buildConfig.FURTHER_BLUE_HOST_WORDS) ? 'blue' : undefined;

export const useIsBlueEnv = (byOriginTest = true) =>
  byOriginTest ? isLocationOriginForBlueEnv() : portalEnv() === 'blue';
