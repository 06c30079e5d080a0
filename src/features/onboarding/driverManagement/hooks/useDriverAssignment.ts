import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { DriverRecord } from '@/core/records/driver';
import { getDriversByIdsFromStore, getVehicleByIdFromStore } from '@/core/store/accessors';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { assignDriverAPI, unassignDriverAPI } from '@/features/data/drivers/api/assignment';
import { getDriversByIds } from '@/features/data/drivers/state/driver';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';

export const assignmentIdOf = ({ _id, id }: DriverRecord) => _id ?? id;

const without = (drivers: DriverRecord[], others: DriverRecord[]) =>
  drivers.filter((driver) => !others.some((other) => assignmentIdOf(other) === assignmentIdOf(driver)));

/** The drivers that are chosen for the vehicle in focus, beginning with those that it has. */
export function useDriverAssignment(driverIds: readonly string[]) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const vehicleId = useCurrentVehicleId() ?? '';
  const before = useSelector(() => getDriversByIdsFromStore(driverIds), shallowEqual);
  const isFetching = Boolean(useStateAtPath('driver.gettingDriversByIds'));
  const [edited, setEdited] = useState<DriverRecord[]>();
  const [isSaving, setSaving] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // Edits made before the vehicle's own drivers had arrived would unassign them.
  const [wasFetching, setWasFetching] = useState(isFetching);
  if (isFetching !== wasFetching) {
    setWasFetching(isFetching);
    if (!isFetching && !isSaving) setEdited(undefined);
  }

  // A failed save may have gone through in part. Reloading at once would refill the chips.
  useEffect(() => {
    if (hasFailed) return () => void dispatch(getVehicleById([vehicleId]));
  }, [dispatch, hasFailed, vehicleId]);

  const chosen = edited ?? before;
  const added = without(chosen, before);
  const isElsewhere = ({ vehicle }: DriverRecord) => Boolean(vehicle) && vehicle !== vehicleId;

  const finish = () => {
    const released = added.flatMap(({ vehicle }) =>
      vehicle && getVehicleByIdFromStore(vehicle) ? vehicle : [],
    );
    dispatch(getVehicleById([...new Set([vehicleId, ...released])]));
    dispatch(getDriversByIds(added.map(assignmentIdOf)));
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    else setSaving(false);
  };

  const saveChangesHandler = () => {
    setSaving(true);
    Promise.all([
      ...added.map((driver) => assignDriverAPI({ driverId: assignmentIdOf(driver), vehicleId })),
      ...without(before, chosen).map((driver) => unassignDriverAPI({ driverId: assignmentIdOf(driver) })),
    ]).then(finish, () => {
      setSaving(false);
      setFailed(true);
      showSnackbar(t('something went wrong, try again'));
    });
  };

  return {
    chosen,
    isElsewhere,
    takesFromOthers: added.some(isElsewhere),
    isSaving,
    addDriver: (driver: DriverRecord) => setEdited([...chosen, ...without([driver], chosen)]),
    removeDriverFromList: (driver: DriverRecord) => setEdited(without(chosen, [driver])),
    saveChangesHandler,
  };
}
