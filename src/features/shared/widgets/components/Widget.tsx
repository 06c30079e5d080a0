/*
 * Loads the store modules that a widget depends on, then registers its configuration in the store
 * and draws it. The outer component supplies the modules and the chart ref; the inner one runs
 * beneath them, settles the widget's id and shares it through context. Everything below that
 * context finds its record by this id, so it has to stay the same between renders. Unless the
 * configuration brings its own data, a detector is mounted beside the content to follow the
 * filters.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createUserModule } from '@/features/data/users/module';
import { createModalModule } from '@/features/services/uiState/modal/module';
import { generateWidgetId } from '../generateWidgetId';
import { ChartRefProvider, DataPreprocessor, WidgetIdProvider } from '../hooks/widgetContexts';
import { createWidgetsModule } from '../module';
import { initializeWidget } from '../state/actions';
import { createTopoJsonModule } from '../topoJson/module';
import { toRecordFields } from '../toRecordFields';
import type { FollowedFilters, WidgetConfig } from '../types';
import { Error as ErrorPanel } from './Error';
import { FilterChangeDetector } from './FilterChangeDetector';
import { WidgetView } from './WidgetView';

interface WidgetProps<Row, Shown, Extra> {
  config?: WidgetConfig<Row, Shown, Extra>;
  /** Followed in place of the applied filters. A list in it must keep its identity, or each drawing fetches. */
  filters?: FollowedFilters;
  /** Drawn in place of header and visual; they read the data with `useWidgetData`. */
  children?: ReactNode;
}

/** Fetches what its configuration describes, again whenever its filters change, and draws it. */
export function Widget<Row, Shown extends object, Extra extends object>(
  props: WidgetProps<Row, Shown, Extra>,
) {
  // The modal module joins the list only when the configuration names at least one modal; an empty
  // list counts as none.
  const modules = [createWidgetsModule(), createUserModule({ getUser: true }), createTopoJsonModule()];
  return (
    <ModuleLoader modules={props.config?.modals?.length ? [...modules, createModalModule()] : modules}>
      <ChartRefProvider>
        <LoadedWidget {...props} />
      </ChartRefProvider>
    </ModuleLoader>
  );
}

function LoadedWidget<Row, Shown extends object, Extra extends object>({
  config = {},
  filters,
  children,
}: WidgetProps<Row, Shown, Extra>) {
  const store = useStore<AppState>();
  // The generator runs for the first render only, so the id survives later ones. An empty
  // `widgetId` in the configuration also falls back to it.
  const [ownId] = useState(generateWidgetId);
  const widgetId = config.widgetId || ownId;

  useEffect(() => {
    // A new `config` object runs the effect again, and this check keeps it from initializing a
    // record that is already marked.
    if (store.getState().widgets?.[widgetId]?.initialized) return;
    store.dispatch(initializeWidget(toRecordFields(config), widgetId));
  }, [store, widgetId, config]);

  return (
    <WidgetIdProvider value={widgetId}>
      <DataPreprocessor dataProcessStrategy={config.dataProcessStrategy}>
        {!config.data && <FilterChangeDetector {...config} widgetId={widgetId} filtersOverride={filters} />}
        {children && !config.raw ? (
          <ErrorPanel widgetId={widgetId} anotherWidgetRefreshId={config.anotherWidgetRefreshId}>
            {children}
          </ErrorPanel>
        ) : (
          (children ?? <WidgetView config={config} widgetId={widgetId} />)
        )}
      </DataPreprocessor>
    </WidgetIdProvider>
  );
}
