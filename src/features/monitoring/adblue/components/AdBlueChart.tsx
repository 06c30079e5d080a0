import { useStateAtPath } from '@/core/store/useStateAtPath';
import { EmptyText } from '@/features/monitoring/fuel/components/EmptyText';
import { EVENT_COLORS, LevelChart } from '@/features/monitoring/fuel/components/LevelChart';
import { Section } from '@/features/monitoring/fuel/components/Section';
import { useChartSetting } from '@/features/monitoring/fuel/hooks/useChartSetting';
import { useTranslation } from '@/i18n';
import { capitalize } from '@/ui/text/textCase';
import { getAdBluePoints } from '../adBluePoints';
import { ADBLUE_COLOR } from '../adBlueTank';

const useChartData = () => getAdBluePoints(useStateAtPath('adblue.adblueInfo'), useChartSetting());

export function AdBlueChart() {
  const { t } = useTranslation();
  const { data, adblue_fillings, adblue_thefts, maxValueOfY } = useChartData();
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
        level={{ label: 'Adblue', color: ADBLUE_COLOR, points: data }}
        events={[
          { label: 'AdBlue Filled', color: EVENT_COLORS.filling, points: adblue_fillings },
          { label: 'AdBlue Theft', color: EVENT_COLORS.theft, points: adblue_thefts },
        ]}
        yAxisLeftMax={maxValueOfY}
        legendConfig={{
          colors: [EVENT_COLORS.filling, EVENT_COLORS.theft, ADBLUE_COLOR],
          labels: [capitalize(t('filled')), t('Theft'), t('adblue level')],
        }}
      />
    </Section>
  );
}
