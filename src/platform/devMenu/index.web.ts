import type { AddDevMenuItem } from './types';

/** A browser has no developer menu. */
export const addDevMenuItem: AddDevMenuItem = () => {};
