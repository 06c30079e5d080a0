import BottomSheet from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { getExpandedHeight, sheetHeights } from '@/features/shared/bottomSheet/sheetHeights';
import { SheetHandle } from '@/ui/sheets/SheetHandle';
import { isSmallDevice } from '@/ui/theme/isSmallDevice';

/** Moves between its resting height and its expanded one. A turned phone builds it anew. */
export function VehicleBottomSheet({ renderContent }: { renderContent: () => ReactNode }) {
  const analytics = useMixpanel();
  const { bottomSheetHeight = sheetHeights.large, sheetRef, scrollRef } = useSheetHeight() ?? {};
  const { width, height } = useWindowDimensions();
  const hasStrip = Boolean(useStateAtPath('appUtils.subscriptions.subscriptionStripVisbile'));
  return (
    <BottomSheet
      key={String(width > height)}
      ref={sheetRef}
      snapPoints={[bottomSheetHeight, getExpandedHeight(isSmallDevice, hasStrip)]}
      enableDynamicSizing={false}
      // As one element it would hide its cards from screen readers.
      accessible={false}
      handleComponent={SheetHandle}
      onChange={(index) => {
        if (index === 1) analytics?.track('AppV2: Vehicle Bottomsheet expanded');
        // At rest it has room for the first card only, which names the vehicle.
        if (index === 0) scrollRef?.current?.scrollTo({ y: 0, animated: false });
      }}
      backgroundStyle={styles.background}
    >
      {renderContent()}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ background: { boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)' } });
