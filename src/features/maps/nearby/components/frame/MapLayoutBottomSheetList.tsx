import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { SheetPage, type SheetPageProps } from './SheetPage';

/** A page whose back arrow gives the map back to the vehicle in focus. */
export function MapLayoutBottomSheetList({
  onCloseBottomSheet,
  ...page
}: SheetPageProps & { onCloseBottomSheet: () => void }) {
  const vehicleSheet = useSheetHeight();
  const { animateToCurrentLocation } = useMapLayout();
  const { setRegionChanged } = useChangeRegion();
  const goBack = () => {
    animateToCurrentLocation();
    vehicleSheet?.setBottomSheetHeight('large');
    setRegionChanged(false);
    onCloseBottomSheet();
  };
  return <SheetPage {...page} onBack={goBack} />;
}
