import { type ReactNode, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { setData } from '../state/actions';
import type { FollowedFilters, WidgetConfig } from '../types';
import { Widget } from './Widget';

interface Props<Row, Shown, Extra> {
  config: WidgetConfig<Row, Shown, Extra> & { widgetId: string };
  filters: FollowedFilters;
  /** The filters that say whose figures these are. */
  subject?: readonly string[];
  children?: ReactNode;
}

const ACCOUNT_AND_VEHICLE = ['currentAccountId', 'currentVehicleId'];

/** A widget that never shows one vehicle's rows as another's: its record outlives both its screen and a failed fetch. */
export function ReportWidget<Row, Shown extends object, Extra extends object>({
  subject = ACCOUNT_AND_VEHICLE,
  ...props
}: Props<Row, Shown, Extra>) {
  const store = useStore<AppState>();
  const { config, filters } = props;
  const { widgetId } = config;

  // Ahead of the widget's fetch: once that has begun, no rows would pass for its answer.
  useLayoutEffect(() => {
    const { data, currentFilters } = store.getState().widgets?.[widgetId] ?? {};
    if (data && subject.some((key) => currentFilters?.[key] !== filters[key]))
      store.dispatch(setData({}, widgetId));
  }, [store, widgetId, filters, subject]);

  return <Widget {...props} />;
}
