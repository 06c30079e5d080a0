import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { type Conflict, findConflict } from '../findConflict';
import {
  attachCameraToVehicleStart,
  clearAllInstallerState,
  detachCameraFromVehicleStart,
  NOT_REQUESTED,
} from '../state/visionInstaller';
import { useCameraAccountId } from './useCameraAccountId';
import { useCameraSerialNo } from './useCameraSerialNo';
import { useLeaveSignal } from './useLeaveSignal';

/** From the press on "Connect Camera", through a conflict and its detach, to the attach. */
export function usePairing(onPaired: () => void) {
  const dispatch = useDispatch();
  const getLeaveSignal = useLeaveSignal();
  const { cameraSerialNo } = useCameraSerialNo();
  const { cameraAccountId: accountId } = useCameraAccountId();
  const vehicle = useStateAtPath('visionInstaller.currentVehicle');
  const attaching = useStateAtPath('visionInstaller.attachVehicle') ?? NOT_REQUESTED;
  const detaching = useStateAtPath('visionInstaller.detachVehicle') ?? NOT_REQUESTED;
  const conflictDialog = useAlertModal();
  const successDialog = useAlertModal();
  const [conflict, setConflict] = useState<Conflict>();
  const [isLookingUp, setLookingUp] = useState(false);
  const [failedAttaches, setFailedAttaches] = useState(0);
  // A second tap may come before the next render.
  const isPressed = useRef(false);
  const isBusy = isLookingUp || attaching.loading || detaching.loading;

  const attach = () =>
    dispatch(attachCameraToVehicleStart({ cameraSerialNo, vehicleId: vehicle?.id ?? '', accountId }));

  function goOn(found: Conflict | undefined) {
    if (getLeaveSignal().aborted) return;
    if (found) {
      setConflict(found);
      conflictDialog.showAlert();
    } else {
      attach();
    }
  }

  async function connect() {
    if (!vehicle || isBusy || isPressed.current) return;
    isPressed.current = true;
    setLookingUp(true);
    // After a failed lookup the fitter may press again.
    await findConflict(cameraSerialNo, vehicle, accountId).then(goOn, () => {});
    isPressed.current = false;
    setLookingUp(false);
  }

  function settleConflict() {
    // The dialog still takes taps while it fades.
    if (isBusy) return;
    if (conflict?.detach) dispatch(detachCameraFromVehicleStart(conflict.detach));
    else onPaired();
  }

  const followAttach = useEffectEvent(({ loaded, error }: typeof attaching) => {
    if (loaded) successDialog.showAlert();
    if (!error) return;
    showSnackbar(error);
    dispatch(clearAllInstallerState());
    setFailedAttaches(failedAttaches + 1);
  });
  useEffect(() => followAttach(attaching), [attaching]);

  const followDetach = useEffectEvent(({ loaded, error }: typeof detaching) => {
    if (error) showSnackbar(error);
    if (!loaded) return;
    showSnackbar('Camera detached successfully');
    attach();
  });
  useEffect(() => followDetach(detaching), [detaching]);

  return {
    canConnect: Boolean(cameraSerialNo && vehicle?.id && accountId) && !attaching.loading,
    isBusy,
    connect,
    conflict,
    conflictDialog,
    settleConflict,
    successDialog,
    failedAttaches,
  };
}
