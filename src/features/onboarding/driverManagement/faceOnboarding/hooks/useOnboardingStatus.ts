import { useEffect, useState } from 'react';
import type { DriverOnboardingStatus, DriverRecord } from '@/core/records/driver';
import { useLookUp } from '@/core/shared/useLookUp';
import { getDriversByIdsAPI } from '@/features/data/drivers/api/driversByIds';

const MAX_READS = 7;
const READ_INTERVAL = 5000;
const WAITING_TIME = 30_000;

const isFinal = (status: DriverRecord['onboarding']) => status === 'success' || status === 'failed';

/** A read that fails ends the polling. */
async function poll(driverId: string, show: (driver: DriverRecord | undefined) => void, signal: AbortSignal) {
  for (let reads = 1; !signal.aborted; reads += 1) {
    const driver = (await getDriversByIdsAPI({ driverIds: [driverId], signal })).result?.[0];
    show(driver);
    if (isFinal(driver?.onboarding) || reads === MAX_READS) return;
    await new Promise<void>((resolve) => setTimeout(resolve, READ_INTERVAL));
  }
}

/** Follows a driver's onboarding. The wait is over with a final status or after 30 s, however the reads fare. */
export function useOnboardingStatus(driverId: string) {
  const { value: driver } = useLookUp<DriverRecord | undefined>(driverId, (show, signal) =>
    poll(driverId, show, signal),
  );
  const [timedOutFor, setTimedOutFor] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setTimedOutFor(driverId), WAITING_TIME);
    return () => clearTimeout(timer);
  }, [driverId]);

  const told = driver?.onboarding;
  // A status that the app doesn't know counts as pending.
  const status: DriverOnboardingStatus = told && (isFinal(told) || told === 'started') ? told : 'pending';
  return {
    status,
    remarks: status === 'failed' ? (driver?.onboarding_remarks ?? '') : '',
    isDone: isFinal(status) || timedOutFor === driverId,
  };
}
