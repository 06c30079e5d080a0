/*
 * Offers the summary with the incidents' heading on one tab and the driving modes on another,
 * which is there only while the vehicle has modes. The open tab isn't held here: pressing a tab
 * sets `multimodesVisible` in the map's history state, and the tab bar's active key is read back
 * from it. An effect resets that flag when the modes go away while their tab is open.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { getAllIncidents } from '@/features/data/vehicle/state/actions/history';
import { getHistorySummary } from '@/features/data/vehicle/state/actions/summaries';
import { useDRVforVehicle } from '@/features/maps/tripHistory/hooks/useDRVforVehicle';
import { useIsMultiModesAvailable } from '@/features/maps/tripHistory/hooks/useIsMultiModesAvailable';
import { useTranslation } from '@/i18n';
import { RawTabBar, type Tab } from '@/ui/controls/RawTabBar';
import { Multimodes } from '../modes/Multimodes';
import { IncidentsHeading } from './IncidentsHeading';
import { SummaryWidget } from './SummaryWidget';

/** The sheet's tabs. The active one is kept by the map, whose track takes the modes' colours with it. */
export function ModeSwitcher({ time }: { time: TimeRange }) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const { multimodesVisible, setMultimodesVisible } = useMapHistoryState();
  const vehicleId = useCurrentVehicleId();
  const { DRVTextNomenclature } = useDRVforVehicle({ vehicleId });
  const hasModes = useIsMultiModesAvailable();
  const isLoading = useStateAtPath('vehicle.historySummary.loading');

  // If the new period has no driving modes, or its summary fails, the open modes tab disappears: go back to the first
  // one.
  const leaveModes = useEffectEvent(() => setMultimodesVisible(false));
  // Without a summary `hasModes` is false, so a pending request must not count as having no modes:
  // otherwise a change of period could close the tab before the answer is in.
  const isStranded = multimodesVisible && !hasModes && !isLoading;
  useEffect(() => {
    if (isStranded) leaveModes();
  }, [isStranded]);

  // Shared by both retries, so each asks for the same vehicle and period as the other.
  const request = { vid: vehicleId ?? '', start: time.startTime, end: time.endTime };

  const summary: Tab = {
    key: 'summary',
    title: t('summary'),
    onPress: () => setMultimodesVisible(false),
    renderItem: () => (
      <>
        <SummaryWidget onTryAgain={() => dispatch(getHistorySummary(request))} />
        <IncidentsHeading onTryAgain={() => dispatch(getAllIncidents(request))} />
      </>
    ),
  };
  const modes: Tab = {
    key: 'multimodes',
    title: t(DRVTextNomenclature.toLowerCase()),
    onPress: () => setMultimodesVisible(true),
    renderItem: () => <Multimodes time={time} />,
  };
  return (
    <RawTabBar
      items={hasModes ? [summary, modes] : [summary]}
      activeKey={(multimodesVisible ? modes : summary).key}
    />
  );
}
