/*
 * Leads one press through lookup, question and requests. `connect` asks findConflict first;
 * without a conflict it attaches at once, otherwise the dialog opens and `settleConflict` goes on
 * from there. A detach that succeeds is followed by the attach, which ends in `successDialog` or
 * in `giveUp`. `onPaired` is called here only for a conflict with nothing to detach; after a fresh
 * attach the owner of the success dialog must go on.
 */
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { useSave } from '@/ui/controls/useSave';
import { type Conflict, findConflict } from '../findConflict';
import {
  attachCameraToVehicleStart,
  type CameraOnVehicle,
  clearAllInstallerState,
  detachCameraFromVehicleStart,
} from '../state/visionInstaller';
import { ATTACH_FAILED, attachCamera, DETACH_FAILED, detachCamera } from '../workers';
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
  const attaching = useSave(attachCamera);
  const detaching = useSave(detachCamera);
  const conflictDialog = useAlertModal();
  const successDialog = useAlertModal();
  const [conflict, setConflict] = useState<Conflict>();
  const [isLookingUp, setLookingUp] = useState(false);
  // A count, so that a second failure in a row is still a change to whoever watches it.
  const [failedAttaches, setFailedAttaches] = useState(0);
  // A second tap may come before the next render.
  const isPressed = useRef(false);
  const isBusy = isLookingUp || attaching.mustWait || detaching.mustWait;

  // Unlike a failed lookup, a failed attach throws the installer's state away.
  function giveUp() {
    showSnackbar(ATTACH_FAILED);
    dispatch(clearAllInstallerState());
    setFailedAttaches((count) => count + 1);
  }

  const attach = () =>
    attaching
      .send(attachCameraToVehicleStart({ cameraSerialNo, vehicleId: vehicle?.id ?? '', accountId }))
      .then(successDialog.showAlert, giveUp);

  const detach = (camera: CameraOnVehicle) =>
    detaching.send(detachCameraFromVehicleStart(camera)).then(
      () => {
        showSnackbar('Camera detached successfully');
        // The attach must wait for the detach, since until then the old tie still stands.
        void attach();
      },
      () => showSnackbar(DETACH_FAILED),
    );

  function goOn(found: Conflict | undefined) {
    // The lookup may end after the screen was left; neither a dialog nor an attach may follow
    // then.
    if (getLeaveSignal().aborted) return;
    if (found) {
      setConflict(found);
      conflictDialog.showAlert();
    } else {
      void attach();
    }
  }

  async function connect() {
    if (!vehicle || isBusy || isPressed.current) return;
    // Set before the await and cleared after both outcomes, for a failed lookup is handled inside
    // the `then`.
    isPressed.current = true;
    setLookingUp(true);
    await findConflict(cameraSerialNo, vehicle, accountId).then(goOn, () => {
      // Nothing has been sent, so the form stays filled in for another press.
      if (!getLeaveSignal().aborted) showSnackbar(ATTACH_FAILED);
    });
    isPressed.current = false;
    setLookingUp(false);
  }

  function settleConflict() {
    // The dialog still takes taps while it fades.
    if (isBusy) return;
    if (conflict?.detach) void detach(conflict.detach);
    else onPaired();
  }

  return {
    canConnect: Boolean(cameraSerialNo && vehicle?.id && accountId) && !attaching.mustWait,
    isBusy,
    connect,
    conflict,
    conflictDialog,
    settleConflict,
    successDialog,
    failedAttaches,
  };
}
