/*
 * Lists the fault codes of the current vehicle, split into active and inactive ones.
 * `useVehicleCodes` supplies both lists along with the waiting and retry state, while
 * `useIsDtcDataVisibityHook` decides whether the history button and the inactive section appear at
 * all.
 */
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FaultCodesSection } from '../components/FaultCodesSection';
import { useIsDtcDataVisibityHook } from '../hooks/useIsDtcDataVisibityHook';
import { useVehicleCodes } from '../hooks/useVehicleCodes';

export function FaultCodeScreen() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const vehicleId = useCurrentVehicleId();
  const { isHistoryEnabled, isInactiveCodesEnabled } = useIsDtcDataVisibityHook();
  // `tryAgain` is both the sign that something failed and the handler for the retry. Its line is
  // added above the sections and doesn't replace them, so codes already at hand stay visible.
  // Waiting, however, hides the sections and the failure line alike.
  const { isWaiting, liveCodes, storedCodes, tryAgain } = useVehicleCodes(vehicleId);
  const SheetSpacer = useVehicleBottomSheet();

  return (
    // The tab outlives its vehicle, and the next one is read from the top.
    <ScrollView key={vehicleId} contentContainerStyle={styles.page}>
      {isHistoryEnabled && (
        <Button mode="text" onPress={() => navigate('FaultsHistoryScreen')} style={styles.history}>
          {t('fault codes history')}
        </Button>
      )}
      {isWaiting ? (
        <ActivityIndicator color={colors.primary} style={styles.waiting} />
      ) : (
        <>
          {tryAgain && <FailureLine onTryAgain={tryAgain} />}
          <FaultCodesSection title="active codes" vehicleId={vehicleId} codes={liveCodes} />
          {isInactiveCodesEnabled && (
            <FaultCodesSection title="inactive codes" vehicleId={vehicleId} codes={storedCodes} />
          )}
        </>
      )}
      <SheetSpacer />
    </ScrollView>
  );
}

/**
 * The negative margin of `history` cancels the page's gap: 15 - 15 = 0, so the content starts
 * directly below the button. Change the two together.
 */
const styles = StyleSheet.create({
  page: { gap: 15, paddingTop: 8 },
  history: { alignSelf: 'flex-end', marginBottom: -15 },
  waiting: { marginTop: 50 },
});
