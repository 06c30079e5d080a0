/*
 * Bundles the widgets' reducer and their sagas into one feature module, and adds the slice to the
 * type of the app's state.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { setFilterSaga } from './portal/setFilter';
import { type WidgetsState, widgetsReducer } from './state/widgets';
import { exportWidgetDataSaga } from './workers/exportWidgetData';
import { getDataSaga } from './workers/getData';
import { initializeWidgetSaga } from './workers/initializeWidget';
import { repeatLastFetchSaga } from './workers/repeatLastFetch';

declare module '@/core/store/appState' {
  interface AppState {
    /**
     * Optional, so code that reads the state has to allow for a store without this slice; hence
     * the `widgets?.` in the hooks. The name must match the key in `reducerMap`.
     */
    widgets?: WidgetsState;
  }
}

/** Retained: a screen that comes back finds its widgets' filters and data. */
export const createWidgetsModule = (): FeatureModule => ({
  id: MODULE_IDS.WIDGET_MODULE,
  reducerMap: { widgets: widgetsReducer },
  workers: [initializeWidgetSaga, repeatLastFetchSaga, getDataSaga, setFilterSaga, exportWidgetDataSaga],
  retained: true,
});
