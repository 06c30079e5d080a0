/*
 * Answers each `initializeWidget` with a `rehydrateWidget` for the same widget and state.
 */
import { every } from '@/core/store/workers';
import { initializeWidget, rehydrateWidget } from '../state/actions';

export const initializeWidgetSaga = every(initializeWidget, ({ state, widgetId }, { dispatch }) =>
  dispatch(rehydrateWidget({ state, widgetId })),
);
