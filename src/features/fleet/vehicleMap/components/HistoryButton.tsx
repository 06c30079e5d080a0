import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';

/** Turns the map from the present to the past; the page lets go of the live topic by itself. */
export function HistoryButton() {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  const sheet = useSheetHeight();
  const { setMapHistoryVisible } = useMapHistoryState();

  const openHistory = () => {
    analytics?.track('AppV2: Open Map History');
    sheet?.setBottomSheetHeight('hidden');
    setMapHistoryVisible(true);
  };
  return (
    <Button compact mode="text" icon="history" onPress={openHistory}>
      {t('history')}
    </Button>
  );
}
