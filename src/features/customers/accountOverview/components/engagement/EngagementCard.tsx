/*
 * Shows a row of engagement scores, one for each window that getScoreWindows derives from today's
 * date. Each score renders a Widget for its query and reads the answer separately through
 * useWidgetData, with the widgetId as the link between the two.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getScoreWindows, type Period } from '@/features/customers/accountOverview/periods';
import {
  getAggregateScoreConfig,
  SCORE_COLUMN,
} from '@/features/customers/accountOverview/queries/engagement';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { useToday } from '@/ui/dates/useToday';
import { OverviewCard } from '../OverviewCard';
import { OverviewStat } from './OverviewStat';

/** Three scores, each of a period of its own: none follows the overview's. */
export function EngagementCard() {
  // The windows hang on today's date alone, so a new value from useToday gives new periods.
  const windows = getScoreWindows(useToday());
  return (
    <OverviewCard testID="engagement-scores" title="Engagement Score">
      <View style={styles.row}>
        {windows.map((window) => (
          <EngagementScore key={window.widgetId} {...window} />
        ))}
      </View>
    </OverviewCard>
  );
}

function EngagementScore({
  label,
  startTime,
  endTime,
  widgetId,
}: Period & { label: string; widgetId: string }) {
  const currentAccountId = useCurrentAccountIdInConfig();
  // Must use the same widgetId as the config below, or the figure would wait for another widget's
  // answer. It is also the key in the row, so it has to differ between windows.
  const answer = useWidgetData<WidgetResult<{ [SCORE_COLUMN]?: number | string | null }>>({ widgetId });
  // No answer yet shows the placeholder. An answer without rows, or with a null score, passes no
  // count, which OverviewStat prints as "0".
  return (
    <View style={styles.score}>
      <Widget
        config={getAggregateScoreConfig(currentAccountId, startTime, endTime, widgetId, 'custom')}
        filters={{ currentAccountId, startTime, endTime }}
      >
        <OverviewStat label={label} count={answer?.output?.[0]?.[SCORE_COLUMN]} isAwaited={!answer} />
      </Widget>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, score: { flex: 1 } });
