import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { getDriversByIds } from '../state/driver';

/** Says so when one of these drivers is unknown because the request for them has failed. */
export function DriversFailure({ driverIds }: { driverIds: readonly string[] }) {
  const dispatch = useDispatch();
  const isMissing = useSelector(
    ({ driver }: AppState) =>
      Boolean(driver?.haveIdsFailed) && driverIds.some((id) => !driver?.hashedDrivers[id]),
  );
  return isMissing && <FailureLine onTryAgain={() => dispatch(getDriversByIds(driverIds))} />;
}
