/*
 * Lists the drivers of the current account and, where video telematics is off, offers the button
 * for a new one. The screen holds no state of its own: the open driver, the unverified sighting
 * and the form live in the Redux store, and every gain of focus empties them there.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { clearFormDetails, setFormEditType } from '@/features/data/drivers/state/newDriverForm';
import { setCurrentUnverifiedDriver } from '@/features/data/drivers/state/unverifiedDriversList';
import { resetNewDriver, setCurrentDriverId } from '@/features/data/drivers/state/visionDriver';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFABProvider';
import { DriversList } from '../components/list/DriversList';
import { NewDriverButton } from '../components/NewDriverButton';

/** Coming back to the list forgets the driver or the sighting that was open. */
function useClearDataOnFocus() {
  const dispatch = useDispatch();
  // The callback must keep its identity, because useFocusEffect runs again whenever it gets a new
  // one. An inline function would clear the store on each render.
  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentDriverId(null));
      dispatch(clearFormDetails());
      dispatch(setFormEditType(null));
      dispatch(resetNewDriver());
      dispatch(setCurrentUnverifiedDriver(null));
    }, [dispatch]),
  );
}

export function DriverSelectionScreen() {
  const accountId = useCurrentAccountIdInConfig();
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  useClearDataOnFocus();
  // Stands below the hooks, since React needs the same hooks on every render. Without an account
  // the store is still cleared, but no list mounts.
  if (!accountId) return null;
  return (
    <AnimatedFABProvider>
      <DriversList />
      {!isVideoTelematicsEnabled && <NewDriverButton isFAB />}
    </AnimatedFABProvider>
  );
}
