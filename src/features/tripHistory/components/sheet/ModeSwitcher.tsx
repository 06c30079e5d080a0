import { useCurrentVehicleId } from '@/core/store/selectors';
import { useMapHistoryState } from '@/features/map/hooks/useMapHistoryState';
import { useDRVforVehicle } from '@/features/tripHistory/hooks/useDRVforVehicle';
import { useIsMultiModesAvailable } from '@/features/tripHistory/hooks/useIsMultiModesAvailable';
import type { TimeRange } from '@/features/tripHistory/types';
import { useTranslation } from '@/i18n';
import { RawTabBar, type Tab } from '@/ui/controls/RawTabBar';
import { Multimodes } from '../modes/Multimodes';
import { IncidentsHeading } from './IncidentsHeading';
import { SummaryWidget } from './SummaryWidget';

/** The sheet's tabs. The active one is kept by the map, whose track takes the modes' colours with it. */
export function ModeSwitcher({ time }: { time: TimeRange }) {
  const { t } = useTranslation();
  const { multimodesVisible, setMultimodesVisible } = useMapHistoryState();
  const { DRVTextNomenclature } = useDRVforVehicle({ vehicleId: useCurrentVehicleId() });
  const hasModes = useIsMultiModesAvailable();

  const summary: Tab = {
    key: 'summary',
    title: t('summary'),
    onPress: () => setMultimodesVisible(false),
    renderItem: () => (
      <>
        <SummaryWidget />
        <IncidentsHeading />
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
