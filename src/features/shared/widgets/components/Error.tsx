import { StyleSheet, View } from 'react-native';
import { Button, Icon } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { getCurrentFilterBasedOnWidget } from '@/core/store/accessors';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useWidgetKey } from '../hooks/useWidgetKey';
import { repeatLastFetch } from '../state/actions';

export const ERROR_HEIGHT = 200;

/** Lies over a widget whose last fetch failed. */
function ErrorPanel({ widgetId }: { widgetId: string }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const error = useWidgetKey(widgetId, 'error');
  if (!error) return null;
  return (
    <View role="alert" style={styles.panel}>
      <Icon source="alert-circle-outline" size={30} color={colors.backdrop} />
      <Typography translatable size={15} color="backdrop">
        Some error occurred
      </Typography>
      {typeof error === 'string' && (
        <Typography size={13} color="backdrop" numberOfLines={3} style={styles.reason}>
          {error}
        </Typography>
      )}
      <Button
        mode="text"
        onPress={() => dispatch(repeatLastFetch(widgetId, getCurrentFilterBasedOnWidget(widgetId)))}
      >
        {t('retry')}
      </Button>
    </View>
  );
}

export { ErrorPanel as Error };

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: ERROR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
    backgroundColor: 'white',
  },
  reason: { textAlign: 'center' },
});
