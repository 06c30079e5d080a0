/*
 * Reads a driver's record repeatedly and turns it into a status, remarks and whether the wait is
 * over. The polling and the timeout run independently, so a failed or slow read can't hold up the
 * screen.
 */
import { useEffect, useState } from 'react';
import { poll } from '@/core/http/poll';
import type { DriverOnboardingStatus, DriverRecord } from '@/core/records/driver';
import { useLookUp } from '@/core/shared/useLookUp';
import { getDriversByIdsAPI } from '@/features/data/drivers/api/driversByIds';

/**
 * Seven reads 5 s apart span 30 s, as the first is made at once.
 */
const MAX_READS = 7;
const READ_INTERVAL = 5000;
const WAITING_TIME = 30_000;

const isFinal = (status: DriverRecord['onboarding']) => status === 'success' || status === 'failed';

/** Follows a driver's onboarding. The wait is over with a final status or after 30 s, however the reads fare. */
export function useOnboardingStatus(driverId: string) {
  const { value: driver } = useLookUp<DriverRecord | undefined>(driverId, (show, signal) => {
    const read = async () => {
      const driver = (await getDriversByIdsAPI({ driverIds: [driverId], signal })).result?.[0];
      show(driver);
      // Undefined tells poll to go on, though the record has already been shown.
      return isFinal(driver?.onboarding) ? driver : undefined;
    };
    return poll(read, { every: READ_INTERVAL, reads: MAX_READS, isOver: () => signal.aborted });
  });
  // Holds the id rather than a flag, so a timeout for one driver doesn't count for the next.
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
