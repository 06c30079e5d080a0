import BottomSheet from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { SheetHandle } from '@/ui/sheets/SheetHandle';
import { isSmallDevice } from '@/ui/theme/isSmallDevice';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useNearbySheetContext } from './NearbySheetProvider';

const SNAP_POINTS = [200, isSmallDevice ? 540 : 650];

/** The sheet over a vehicle's map that lists what is near. It opens low, to leave the map in sight that shows the same. */
export function NearbySheet({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const { nearbySheetRef } = useNearbySheetContext();
  return (
    <BottomSheet
      ref={nearbySheetRef}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      accessible={false}
      handleComponent={SheetHandle}
      containerStyle={styles.layer}
      backgroundStyle={styles.ground}
      handleIndicatorStyle={styles.indicator}
    >
      {children}
    </BottomSheet>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  layer: { zIndex: 3 },
  ground: { borderRadius: 10, backgroundColor: colors.paleWhite, boxShadow: OVER_MAP_SHADOW },
  indicator: { backgroundColor: colors.borderColor },
}));
