/*
 * Shows four example widgets for a signed-in user: a vehicle count, and the distance driven split
 * by manufacturer, by day and by vehicle. The three distance queries are built from the shared
 * fragments `DRIVEN` and `IN_PERIOD`, and get the same period from the page through `filters`. The
 * count has neither, so it doesn't depend on the period.
 */
import { subDays } from 'date-fns';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { RowSkeleton } from '@/ui/placeholders/RowSkeleton';
import { Typography } from '@/ui/text/Typography';
import { Widget } from '../components/Widget';
import type { RowProps, WidgetConfig } from '../types';

/**
 * `as` names the result column, so `distance` here must match `order_by` and the field that
 * `DrivenLine` reads.
 */
const DRIVEN = { 'trip.odo_distance_km': { sum: true, round: 1, as: 'distance' } };
const IN_PERIOD = { filter: [{ 'trip.start_time': '<timeRange>' }], timeseries: true };
const globalFilters = ['startTime', 'endTime'];

const FLEET_SIZE: WidgetConfig = {
  widgetId: 'catalogue/fleet-size',
  title: 'Vehicles',
  live: true,
  chartType: 'stat',
  query: { select: { 'vehicle.id': { count: true } } },
};

const BY_MAKER: WidgetConfig = {
  widgetId: 'catalogue/by-maker',
  title: 'Distance',
  subtitle: 'by manufacturer',
  chartType: 'pie',
  menuEnabled: true,
  percentOnLegend: true,
  globalFilters,
  groupByCriteria: { defaultValue: ['spec.manufacturer'] },
  query: { ...IN_PERIOD, select: DRIVEN },
};

const BY_DAY: WidgetConfig = {
  widgetId: 'catalogue/by-day',
  title: 'Distance',
  subtitle: 'by day',
  chartType: 'bar',
  menuEnabled: true,
  globalFilters,
  query: {
    ...IN_PERIOD,
    select: { ...DRIVEN, 'trip.start_time': { per_time: 'day', as: 'day' } },
    group_by: ['day'],
  },
};

interface DrivenRow {
  plate: string;
  distance: number;
}

/**
 * `plate` ties this together: the select names the column, `group_by` makes one row per plate, and
 * `normalizingKey` and `DrivenRow` use the same name.
 */
const BY_VEHICLE: WidgetConfig<DrivenRow> = {
  widgetId: 'catalogue/by-vehicle',
  chartType: 'component-list',
  testID: 'driven-list',
  RenderComponent: DrivenLine,
  PlaceholderComponent: RowSkeleton,
  normalizingKey: 'plate',
  emptyIconEnabled: true,
  globalFilters,
  query: {
    ...IN_PERIOD,
    select: { ...DRIVEN, 'vehicle.plate': { value: true, as: 'plate' } },
    group_by: ['plate'],
    order_by: { distance: -1 },
    limit: 10,
  },
};

function DrivenLine({ data }: RowProps<DrivenRow>) {
  return (
    <View testID="driven-line" style={styles.line}>
      <Typography semiBold>{data.plate}</Typography>
      <Typography>{data.distance} km</Typography>
    </View>
  );
}

/** Widgets over the last week of the signed-in user's fleet. */
export function FleetWidgets() {
  const token = useTokenInConfig();
  // Fixed at the first render. `compareFilters` compares values with `!==`, so a fresh
  // `Date.now()` on each render would count as a changed filter and fetch again.
  const [period] = useState(() => ({ startTime: subDays(Date.now(), 7).getTime(), endTime: Date.now() }));
  if (!token) return <Typography>Sign in first.</Typography>;
  return (
    <ScrollView style={styles.page}>
      <Widget config={FLEET_SIZE} />
      <Widget config={BY_MAKER} filters={period} />
      <Widget config={BY_DAY} filters={period} />
      <View style={styles.list}>
        <Widget config={BY_VEHICLE} filters={period} />
      </View>
    </ScrollView>
  );
}

/**
 * The vehicle list scrolls inside a page that scrolls too, and such a parent sets no height limit.
 * The fixed 300 gives the list its own window.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  list: { height: 300, marginTop: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between', padding: 14 },
});
