import type { BackButton } from './types';

/** A browser's back button leaves the page and asks nobody. */
export const onBackButton: BackButton['onBackButton'] = () => () => {};
