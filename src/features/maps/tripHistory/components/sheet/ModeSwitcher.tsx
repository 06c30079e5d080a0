import { useCurrentVehicleId } from '@/core/store/selectors';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { useDRVforVehicle } from '@/features/maps/tripHistory/hooks/useDRVforVehicle';
import { useIsMultiModesAvailable } from '@/features/maps/tripHistory/hooks/useIsMultiModesAvailable';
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
