import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { labelOf } from '../chartTexts';
import { useFuelData } from '../hooks/useFuelData';
import { EmptyText } from './EmptyText';
import { EVENT_COLORS, LevelChart } from './LevelChart';

const LEVEL_COLOR = '#1ed5ab';

export function SummaryChart() {
  const { t } = useTranslation();
  const isFuelInKgs = useVehicleFuel({ vehicleId: useCurrentVehicleId() }).energy === 'gas';
  const { data, fuel_fillings, fuel_thefts, level_sensor_malfunction, venting } = useFuelData();
  if (data.length === 0)
    return <EmptyText lowerBeforeTranslate text="No fuel data within selected time range" />;

  const labels = ['filled', isFuelInKgs ? 'venting' : 'theft', 'fuel level', 'level sensor malfunction'];
  return (
    <LevelChart
      level={{ label: 'Fuel', color: LEVEL_COLOR, points: data }}
      events={[
        { label: 'Fuel Filled', color: EVENT_COLORS.filling, points: fuel_fillings },
        { label: 'Fuel Theft', color: EVENT_COLORS.theft, points: fuel_thefts },
        {
          label: 'Level Sensor Malfunction',
          color: EVENT_COLORS.malfunction,
          points: level_sensor_malfunction,
        },
        { label: 'Venting', color: EVENT_COLORS.venting, points: venting },
      ]}
      marker={{ textSize: 12 }}
      legendConfig={{
        colors: [
          EVENT_COLORS.filling,
          isFuelInKgs ? EVENT_COLORS.venting : EVENT_COLORS.theft,
          LEVEL_COLOR,
          EVENT_COLORS.malfunction,
        ],
        labels: labels.map((key) => labelOf(t, key)),
      }}
    />
  );
}
