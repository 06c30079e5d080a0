import type { Settings } from './settings';

/** The manifest's name, under which the root component is registered. */
export const APP_NAME = 'MarsolvApp';

/** The first partner's build is an app of its own in the stores. */
export const getAppId = ({ THIRD_PARTY }: Settings) =>
  THIRD_PARTY === 'ortex' ? 'viz.averedur' : 'zir.uduvizedav';
