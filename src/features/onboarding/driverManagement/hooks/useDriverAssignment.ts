import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import type { DriverRecord } from '@/core/records/driver';
import { getDriversByIdsFromStore } from '@/core/store/accessors';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { assignmentIdOf, changeAssignment, saveAssignment } from '@/features/data/drivers/workers/assignment';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';

const without = (drivers: DriverRecord[], others: DriverRecord[]) =>
  drivers.filter((driver) => !others.some((other) => assignmentIdOf(other) === assignmentIdOf(driver)));

/** The drivers that are chosen for the vehicle in focus, beginning with those that it has. */
export function useDriverAssignment(driverIds: readonly string[]) {
  const { t } = useTranslation();
  const leave = useLeaveScreen();
  const vehicleId = useCurrentVehicleId() ?? '';
  const { isSending, mustWait, send } = useSave(saveAssignment);
  // The vehicle's own may arrive after the first edit, which must not unassign them.
  const own = useSelector(() => getDriversByIdsFromStore(driverIds), shallowEqual);
  const [picked, setPicked] = useState<DriverRecord[]>([]);
  const [dropped, setDropped] = useState<DriverRecord[]>([]);

  const added = without(picked, own);
  const chosen = [...without(own, dropped), ...added];
  const isElsewhere = ({ vehicle }: DriverRecord) => Boolean(vehicle) && vehicle !== vehicleId;

  return {
    chosen,
    isElsewhere,
    takesFromOthers: added.some(isElsewhere),
    isSaving: isSending,
    mustWait,
    addDriver(driver: DriverRecord) {
      setDropped(without(dropped, [driver]));
      setPicked([...without(picked, [driver]), driver]);
    },
    removeDriverFromList(driver: DriverRecord) {
      setDropped([...dropped, driver]);
      setPicked(without(picked, [driver]));
    },
    saveChangesHandler() {
      const change = { vehicleId, added, removed: without(own, chosen) };
      send(changeAssignment(change)).then(leave, () => showSnackbar(t('something went wrong, try again')));
    },
  };
}
