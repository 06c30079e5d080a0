import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useFuelOf, useUnits } from '@/core/units/UnitsProvider';
import type { ChartPoint } from '@/features/monitoring/fuel/chartTexts';
import { EmptyText } from '@/features/monitoring/fuel/components/EmptyText';
import { EVENT_COLORS, LevelChart } from '@/features/monitoring/fuel/components/LevelChart';
import { Section } from '@/features/monitoring/fuel/components/Section';
import { useChartSetting } from '@/features/monitoring/fuel/hooks/useChartSetting';
import { useTranslation } from '@/i18n';
import { withOneCapital } from '@/ui/text/textCase';
import { getAdBluePoints } from '../adBluePoints';
import { ADBLUE_COLOR } from '../adBlueTank';

const useChartData = () =>
  getAdBluePoints(useStateAtPath('adblue.adblueInfo'), useChartSetting(), useFuelOf()('liquid'));

export function AdBlueChart() {
  const { t } = useTranslation();
  const { Fuel } = useUnits();
  const { data, adblue_fillings, adblue_thefts, maxValueOfY } = useChartData();
  const inOwnUnit = (litres: number) => Fuel(litres, { decimalPlaces: null });
  const draw = (points: readonly ChartPoint[]) =>
    points.map((point) => ({ ...point, y: inOwnUnit(point.y) }));
  if (data.length === 0) {
    return (
      <Section>
        <EmptyText text="no adblue data within selected time range" />
      </Section>
    );
  }
  return (
    <Section title="summary">
      <LevelChart
        level={{ label: 'Adblue', color: ADBLUE_COLOR, points: draw(data) }}
        events={[
          { label: 'AdBlue Filled', color: EVENT_COLORS.filling, points: draw(adblue_fillings) },
          { label: 'AdBlue Theft', color: EVENT_COLORS.theft, points: draw(adblue_thefts) },
        ]}
        yAxisLeftMax={Math.ceil(inOwnUnit(maxValueOfY))}
        legendConfig={{
          colors: [EVENT_COLORS.filling, EVENT_COLORS.theft, ADBLUE_COLOR],
          labels: [withOneCapital(t('filled')), t('Theft'), t('adblue level')],
        }}
      />
    </Section>
  );
}
