import { useStateAtPath } from '@/core/store/useStateAtPath';

/** Which list of driver management is open; none stands for all drivers. */
export function useDriverSelectedListType() {
  const selectedListType = useStateAtPath('visionDriver.selectedListType') ?? null;
  return { selectedListType, isUnverifiedList: selectedListType === 'unverified' };
}
