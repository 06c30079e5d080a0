import { useStateAtPath } from '@/core/store/useStateAtPath';
import { findInfo } from '../matchInfo';
import type { ListedFault } from '../types';

/** The description of a row. It is searched for when descriptions arrive, not at every live position. */
export function useDtcInfoForCode(fault: ListedFault, manufacturer?: string) {
  const store = useStateAtPath('dtcs.dtcInfo');
  return store && findInfo(store, fault, manufacturer);
}
