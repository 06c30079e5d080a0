import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useCanAccessTripDetails } from '@/core/access/accountFlags';
import { useCanAccessPage } from '@/core/access/pages';
import { useIsBranchManager } from '@/core/access/users';
import { useAccessConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { SocCard } from '@/features/monitoring/evCharge/components/SocCard';
import { DPFFilter } from '@/features/monitoring/health/components/DPFFilter';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useDriverIds } from '../hooks/useVehicleData';
import { AdBlueCard } from './cards/AdBlueCard';
import { CargoDetails, useCanAccessCargoDetails } from './cards/CargoDetails';
import { ConnectionStatusCard } from './cards/ConnectionStatusCard';
import { DriverCard } from './cards/DriverCard';
import { FuelCard } from './cards/FuelCard';
import { MovingStatusCard } from './cards/MovingStatusCard';
import { SubscriptionStatusCard } from './cards/SubscriptionStatusCard';
import { TransitMixerStatus } from './cards/TransitMixerStatus';
import { TripDetails } from './cards/TripDetails';
import { UtilizationInfo } from './cards/UtilizationInfo';
import { VehicleSummaryCard } from './summary/VehicleSummaryCard';

/** The cards that the person may see; each decides for itself whether the vehicle has something for it. */
export function CardStack({ isOTVSelected }: { isOTVSelected: boolean }) {
  const styles = useStyles();
  const { scrollRef } = useSheetHeight() ?? {};
  const vehicleId = useCurrentVehicleId();
  const { canAccessPage } = useCanAccessPage();
  const hasCargo = useCanAccessCargoDetails(vehicleId);
  const hasTrips = useCanAccessTripDetails();
  const hasFuel = Boolean(useVehicleValue('fuel_enabled', vehicleId));
  const managesDrivers = Boolean(useAccessConfig()?.driverManagement);
  const isBranchManager = useIsBranchManager();
  const driverIds = useDriverIds(vehicleId);

  return (
    <BottomSheetScrollView
      ref={scrollRef}
      testID="vehicle-sheet"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      <ErrorBoundary>
        <VehicleSummaryCard isOTVSelected={isOTVSelected} />
        <SubscriptionStatusCard />
        <MovingStatusCard />
        {hasCargo && <CargoDetails />}
        <DPFFilter />
        {hasTrips && <TripDetails />}
        <TransitMixerStatus />
        <ConnectionStatusCard />
        <SocCard />
        {hasFuel && canAccessPage('fuel') && <FuelCard />}
        {canAccessPage('adblue') && <AdBlueCard />}
        <UtilizationInfo />
        {managesDrivers && !isBranchManager && <DriverCard driverIds={driverIds} />}
      </ErrorBoundary>
    </BottomSheetScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  list: { backgroundColor: colors.paleWhite },
  content: { paddingBottom: 50 },
}));
