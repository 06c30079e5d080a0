import { useOwnAccountValue } from '@/core/store/selectors';

const VEHICLE = { isGenset: false, target: 'vehicle', noun: 'Vehicle' } as const;
const GENSET = { isGenset: true, target: 'genset', noun: 'Genset' } as const;

/** What the current account's subscriptions cover; `noun` is `target` with a capital. */
export const useTarget = () => (useOwnAccountValue('isGenset') ? GENSET : VEHICLE);
