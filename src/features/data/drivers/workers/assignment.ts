/*
 * Changes which drivers sit on a vehicle. Each driver's move is a request of its own, and one
 * whose answer is lost is checked against the driver's record. When all have ended, the touched
 * vehicles and the added drivers are read again, and only then is a failure passed on.
 */
import { createAction } from '@reduxjs/toolkit';
import { sendOnce } from '@/core/http/sendOnce';
import type { DriverRecord } from '@/core/records/driver';
import { save } from '@/core/store/workers';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { assignDriverAPI, unassignDriverAPI } from '../api/assignment';
import { getDriversByIdsAPI } from '../api/driversByIds';
import { getDriversByIds } from '../state/driver';

export const assignmentIdOf = ({ _id, id }: DriverRecord) => _id ?? id;

interface AssignmentChange {
  vehicleId: string;
  added: DriverRecord[];
  removed: DriverRecord[];
}

export const changeAssignment = createAction<AssignmentChange>('driver/CHANGE_ASSIGNMENT');

interface Seat {
  driverId: string;
  /** Null takes the driver off the vehicle. */
  vehicleId: string | null;
}

/**
 * The first function sends the move, the second finds out from the record whether a move without
 * an answer was done.
 */
const seat = sendOnce(
  async ({ driverId, vehicleId }: Seat) => {
    await (vehicleId === null ? unassignDriverAPI({ driverId }) : assignDriverAPI({ driverId, vehicleId }));
    return true;
  },
  async ({ driverId, vehicleId }) => {
    const [driver] = (await getDriversByIdsAPI({ driverIds: [driverId] })).result ?? [];
    // A missing or empty `vehicle` counts as null, so a driver on no vehicle confirms a removal.
    return driver && (driver.vehicle || null) === vehicleId;
  },
);

/** Gives a vehicle drivers and takes others away. */
export const saveAssignment = save(
  changeAssignment,
  { failureText: "Couldn't change the vehicle's drivers", oneAtATime: true },
  async ({ payload: { vehicleId, added, removed } }, { dispatch, getState }) => {
    // `allSettled` waits for every move even if one fails; otherwise the records could be read
    // while others are still under way.
    const outcomes = await Promise.allSettled([
      ...added.map((driver) => seat({ driverId: assignmentIdOf(driver), vehicleId })),
      ...removed.map((driver) => seat({ driverId: assignmentIdOf(driver), vehicleId: null })),
    ]);
    // A failure may have gone through in part, so the records are read again in any case.
    const listed = getState().vehicle?.vehicleList.hashedVehicles;
    // An added driver may come from another vehicle, which is read again if it is listed. Two
    // drivers moved from "w" to "v" give ["v", "w"].
    const released = added.flatMap(({ vehicle }) => (vehicle && listed?.[vehicle] ? vehicle : []));
    dispatch(getVehicleById([...new Set([vehicleId, ...released])]));
    dispatch(getDriversByIds(added.map(assignmentIdOf)));
    for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
  },
);
