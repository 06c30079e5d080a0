import type { Fonts } from './types';

/** Phone builds carry the files, and their system knows the families. */
export const declareFonts: Fonts['declareFonts'] = () => {};
