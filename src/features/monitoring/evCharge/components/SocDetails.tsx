/*
 * Shows the charging history of a vehicle: controls for the period and filters, a chart over
 * distance or time, and the list of sessions. The controls don't pass values to each other but
 * write them under `soc` in the store. `SocDetails` reads the axis there and hands it to both the
 * tabs and the chart, so the two can't disagree.
 */
import { useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { ControlPanel } from '@/features/monitoring/fuel/components/ControlPanel';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { RawTabBar } from '@/ui/controls/RawTabBar';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { getLastSevenDays, useSocConfig } from '../hooks/useSocConfig';
import { getSocConfig } from '../socConfig';
import { setSocKeyValue, type XAxisType } from '../state/soc';
import { ChargingAlertsList } from './ChargingAlertsList';

function TimeRangeSelector() {
  const dispatch = useDispatch();
  const range = useStateAtPath('soc.timeRange');
  // On leaving, forget the picked period: the next visit starts with the last seven days.
  useLayoutEffect(() => () => void dispatch(setSocKeyValue('timeRange', undefined)), [dispatch]);
  // Nothing is stored until somebody picks a period, so the default is worked out on each render.
  // The picker deals in milliseconds, the store in `Date` objects.
  const { start, end } = range ?? getLastSevenDays();
  return (
    <DatePickerButton
      timeEnabled
      time={{ startTime: start.getTime(), endTime: end.getTime() }}
      setTime={({ startTime, endTime }) =>
        dispatch(
          setSocKeyValue('timeRange', {
            start: new Date(startTime),
            end: new Date(endTime),
            isPicked: true,
          }),
        )
      }
    />
  );
}

function FilterControls() {
  const dispatch = useDispatch();
  const ignore = useStateAtPath('soc.ignore');
  const verified = useStateAtPath('soc.verified');
  // Each visit starts with `verified` on, whatever was chosen before. `ignore` isn't reset here.
  useLayoutEffect(() => {
    dispatch(setSocKeyValue('verified', true));
  }, [dispatch]);
  return (
    <ControlPanel
      isIgnored={Boolean(ignore)}
      setIsIgnored={(value) => dispatch(setSocKeyValue('ignore', value))}
      isVerified={Boolean(verified)}
      setIsVerified={(value) => dispatch(setSocKeyValue('verified', value))}
    />
  );
}

function ChartTabBar({ isTimeAxis }: { isTimeAxis: boolean }) {
  const dispatch = useDispatch();
  const setXAxisType = (type: XAxisType) => {
    // A press on the open tab changes nothing, so it must not write a new `group_by` array to the
    // store.
    if (isTimeAxis === (type === 'time')) return;
    dispatch(setSocKeyValue('xAxisType', type));
    // Must follow the axis: distance groups by 'x', time by 't'.
    dispatch(setSocKeyValue('group_by', [type === 'odo' ? 'x' : 't']));
  };
  return (
    <RawTabBar
      activeKey={isTimeAxis ? 'vs-time' : 'vs-odo'}
      items={[
        { key: 'vs-odo', title: 'Soc vs Odo', onPress: () => setXAxisType('odo') },
        { key: 'vs-time', title: 'Soc vs Time', onPress: () => setXAxisType('time') },
      ]}
    />
  );
}

/**
 * The key contains the axis, so a switch mounts a new widget instead of handing the old one
 * another config.
 */
function SocChart({ isTimeAxis }: { isTimeAxis: boolean }) {
  const { getDistance } = useUnitsWithDecimals();
  return (
    <View testID="soc-chart" style={styles.chart}>
      <Widget key={`soc-chart-widget-${isTimeAxis}`} config={getSocConfig(isTimeAxis, getDistance)} />
    </View>
  );
}

/** What happened to the battery in a period. */
export function SocDetails({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  // Any value but 'time', also an unset one, means the odometer.
  const isTimeAxis = useStateAtPath('soc.xAxisType') === 'time';
  // Called for its effects; nothing it returns is used here.
  useSocConfig();
  return (
    <WidgetContainer containerStyle={[containerStyle, styles.card]}>
      <TimeRangeSelector />
      <FilterControls />
      <ChartTabBar isTimeAxis={isTimeAxis} />
      <SocChart isTimeAxis={isTimeAxis} />
      <ChargingAlertsList />
    </WidgetContainer>
  );
}

/**
 * `card` comes after the caller's style, so its padding of 0 wins.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', padding: 0 },
  // As high as the chart, so that the sessions under it stay where they are while it loads.
  chart: { minHeight: 290, paddingTop: 12 },
});
