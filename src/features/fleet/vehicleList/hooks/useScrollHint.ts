import { useEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { buildConfig } from '@/core/env/buildConfig';
import type { StateCounts } from '@/features/data/vehicle/types/list';
import { playScrollHint } from '../playScrollHint';
import type { StateSelection } from '../vehicleStates';

const QUIET_TIME = 3000;
const powerUserEmails = buildConfig.POWER_USER_EMAILS.split(',').map((email) => email.trim());

function useIsPowerUser(): boolean {
  const email = useUserInConfig()?.email;
  return email ? powerUserEmails.includes(email) : false;
}

/** The reference for the row of chips, which plays its hint once they have stayed the same for a while. */
export function useScrollHint(selection: StateSelection, counts: StateCounts | undefined) {
  const rowRef = useRef<ScrollViewInstance>(null);
  const isPowerUser = useIsPowerUser();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the chips starts the wait anew
  useEffect(() => {
    if (isPowerUser) return;
    const scrollTo = (x: number) => rowRef.current?.scrollTo({ x, animated: true });
    // A storage that fails costs no more than the hint.
    const timer = setTimeout(() => playScrollHint(scrollTo).catch(() => {}), QUIET_TIME);
    return () => clearTimeout(timer);
  }, [isPowerUser, selection, counts]);

  return rowRef;
}
