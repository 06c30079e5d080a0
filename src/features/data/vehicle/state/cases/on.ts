import type { Action } from '@reduxjs/toolkit';
import { casesOf } from '@/core/store/caseReducer';
import type { FlatActionCreator } from '@/core/store/flatAction';
import type { VehicleStoreState } from '@/features/data/vehicle/types/state';

export const on = casesOf<VehicleStoreState>();

type Field = {
  [Key in keyof VehicleStoreState]-?: VehicleStoreState[Key] extends object ? Key : never;
}[keyof VehicleStoreState];

/** As `on`, for the cases that change one record of the state: they see it, and name the fields of it that they replace. */
export const within =
  <Key extends Field>(key: Key) =>
  <Matched extends Action>(
    creator: Pick<FlatActionCreator<Matched, never>, 'type' | 'match'>,
    change: (held: VehicleStoreState[Key], action: Matched) => Partial<VehicleStoreState[Key]>,
  ) =>
    on(creator, (state, action) => ({ [key]: { ...state[key], ...change(state[key], action) } }));
