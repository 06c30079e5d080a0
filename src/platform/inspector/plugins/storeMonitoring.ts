import type { Action } from '@reduxjs/toolkit';
import type { InspectorPlugin } from '@/platform/inspector/InspectorClient';

interface Options {
  /** An action of this type replaces the state by the snapshot in its `state`. */
  restoreActionType?: string;
}

/** Gives the client its `storeEnhancer`. Of an action only the type is reported: a login carries its password. */
export const storeMonitoring =
  ({ restoreActionType = 'inspector/RESTORE_STATE' }: Options): InspectorPlugin =>
  (client) => {
    client.storeEnhancer = (createStore) => (reducer, initialState) =>
      createStore((state, action) => {
        client.report({ type: 'action', name: action.type });
        const restoring: Action & { state?: typeof state } = action;
        return reducer(action.type === restoreActionType ? restoring.state : state, action);
      }, initialState);
  };
