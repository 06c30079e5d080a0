/*
 * Stands between a widget and its content: without an error it returns the children untouched, and
 * with one it shows a message and a retry button instead. Both the error and the failed page come
 * from the widget's record, so the panel goes away by itself once the record's error is cleared.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useRepeatFetch } from '../hooks/useRepeatFetch';
import { useWidgetKey } from '../hooks/useWidgetKey';

interface Props {
  widgetId: string;
  /** Is retried too: what failed this widget has probably failed that one. */
  anotherWidgetRefreshId?: string;
  /** What the panel takes the place of. */
  children?: ReactNode;
}

/** After a widget's fetch has failed it says so and offers another, for the same page. */
function ErrorPanel({ widgetId, anotherWidgetRefreshId, children }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { fetchAgain, fetchPage } = useRepeatFetch(widgetId, anotherWidgetRefreshId);
  const error = useWidgetKey(widgetId, 'error');
  // Decides what a retry asks for. If page 2 failed, only page 2 is fetched again and the earlier
  // rows can stay; without a failed page the fetch starts afresh.
  const failedPage = useWidgetKey(widgetId, 'failedPage');
  if (!error) return children;
  return (
    <View role="alert" style={styles.panel}>
      <Icon source="alert-circle-outline" size={30} color={colors.backdrop} />
      <Typography translatable size={15} color="backdrop" style={styles.text}>
        Some error occurred
      </Typography>
      {typeof error === 'string' && (
        <Typography size={13} color="backdrop" numberOfLines={3} style={styles.text}>
          {error}
        </Typography>
      )}
      <Button mode="text" onPress={() => (failedPage ? fetchPage(failedPage) : fetchAgain())}>
        {t('retry')}
      </Button>
    </View>
  );
}

/**
 * The local name differs so that `Error` inside this module still means the global one.
 */
export { ErrorPanel as Error };

const styles = StyleSheet.create({
  panel: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
    backgroundColor: 'white',
  },
  text: { textAlign: 'center' },
});
