import BottomSheet, { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import type { Incident, TimeRange } from '@/features/data/positionHistory/types';
import { inBoundaries } from '@/ui/lists/RowBoundary';
import { WhiteHandle } from '@/ui/sheets/WhiteHandle';
import { ControlPanel } from '../panel/ControlPanel';
import { EmptyHistoryText } from '../panel/EmptyHistoryText';
import { useHistorySheetContext, useLowerHistorySheet } from './HistorySheetHelper';
import { IncidentCard } from './IncidentCard';
import { ModeSwitcher } from './ModeSwitcher';

const SNAP_POINTS = [200, 650];
/**
 * How far a finger goes before it drags the sheet. The sheet's own switch for dragging would mount its content anew:
 * the panel would then fetch again, find nothing again, and so on without end.
 */
const AFTER_A_NUDGE: [number, number] = [-8, 8];
const NEVER: [number, number] = [-10_000, 10_000];

const selectIsEmpty = ({ locationHistory: history }: AppState) =>
  history?.buffering === false && history.path.length === 0;

function HistorySheet({ time }: { time: TimeRange }) {
  const { historySheetRef, historySheetScrollRef } = useHistorySheetContext();
  const lowerSheet = useLowerHistorySheet();
  const { multimodesVisible } = useMapHistoryState();
  const vehicleId = useCurrentVehicleId() ?? '';
  const isEmpty = useSelector(selectIsEmpty);
  const incidents = useStateAtPath('vehicle.incidents.list');
  const rows = incidents && !multimodesVisible ? incidents : [];

  // A sheet that can't be dragged must not stay in the way.
  useEffect(() => {
    if (isEmpty) lowerSheet();
  }, [isEmpty, lowerSheet]);

  return (
    <BottomSheet
      ref={historySheetRef}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      // As one element it would hide its controls from screen readers.
      accessible={false}
      activeOffsetY={isEmpty ? NEVER : AFTER_A_NUDGE}
      handleComponent={WhiteHandle}
      containerStyle={styles.sheet}
    >
      {/* A month has hundreds of incidents, so they are the rows of a list and all else is its head. */}
      <BottomSheetFlatList<Incident>
        ref={historySheetScrollRef}
        testID="history-bottomsheet"
        data={rows}
        initialNumToRender={4}
        windowSize={3}
        renderItem={inBoundaries<Incident>(({ item, index }) => (
          <IncidentCard incident={item} isLast={index === rows.length - 1} />
        ))}
        contentContainerStyle={[styles.content, { backgroundColor: multimodesVisible ? '#fff' : '#f5f5f5' }]}
        ListHeaderComponent={
          <View>
            {isEmpty && <EmptyHistoryText />}
            <ControlPanel vehicleId={vehicleId} startTime={time.startTime} endTime={time.endTime} />
            <ModeSwitcher time={time} />
          </View>
        }
      />
    </BottomSheet>
  );
}

/** All of the replay that isn't on the map: its controls, and what the period came to. */
export function BottomsheetContainer({ time }: { time: TimeRange }) {
  return useMapHistoryState().mapHistoryVisible && <HistorySheet time={time} />;
}

const styles = StyleSheet.create({ sheet: { zIndex: 3 }, content: { minHeight: 630, paddingBottom: 30 } });
