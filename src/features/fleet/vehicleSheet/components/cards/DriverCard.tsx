import Ionicons from '@expo/vector-icons/Ionicons';
import { Animated, Pressable, View } from 'react-native';
import { useSelector } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import type { AppState } from '@/core/store/appState';
import { useIsCeAccount } from '@/core/store/selectors';
import { DriverButton } from '@/features/data/drivers/components/DriverButton';
import { DriversFailure } from '@/features/data/drivers/components/DriversFailure';
import { listPhoneNumbers } from '@/features/data/drivers/phoneNumbers';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useTranslation } from '@/i18n';
import { useBlinkAnimation } from '@/ui/controls/useBlinkAnimation';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

function ActiveDot() {
  const styles = useStyles();
  return <Animated.View testID="active-driver" style={[styles.dot, { opacity: useBlinkAnimation() }]} />;
}

function DriverButtonList({ driverId, isActive }: { driverId: string; isActive: boolean }) {
  const styles = useStyles();
  const driver = useSelector((state: AppState) => state.driver?.hashedDrivers[driverId]);
  return (
    <View style={styles.driver}>
      <View style={[styles.name, isActive && styles.active]}>
        <Typography size={16} style={isActive && styles.activeName}>
          {driver?.name ?? '--'}
        </Typography>
        {isActive && <ActiveDot />}
      </View>
      <View style={styles.phones}>
        {[...new Set(listPhoneNumbers(driver?.phone))].map((phone) => (
          <DriverButton key={phone} phone={phone} />
        ))}
      </View>
    </View>
  );
}

function AssignButton({ driverIds }: { driverIds: readonly string[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { scrollRef, collapseBottomSheet } = useSheetHeight() ?? {};
  const openAssignment = () => {
    // At once: the next screen would cut an animation short.
    scrollRef?.current?.scrollTo({ y: 0, animated: false });
    collapseBottomSheet?.();
    navigate('AddDriverScreen', { driverIds });
  };
  return (
    <Pressable role="button" aria-label={t('assign drivers')} hitSlop={12} onPress={openAssignment}>
      <Ionicons name="person-add-outline" size={25} style={styles.assign} />
    </Pressable>
  );
}

/** The vehicle's drivers, the one at the wheel first. */
export function DriverCard({ driverIds }: { driverIds: readonly string[] }) {
  const { t } = useTranslation();
  const people = useIsCeAccount() ? 'operators' : 'drivers';
  // Some records name the driver by a number.
  const activeId = String(useCurrentVehicleField('active_driver'));
  const ordered = [
    ...driverIds.filter((id) => id === activeId),
    ...driverIds.filter((id) => id !== activeId),
  ];
  return (
    <SheetCard testID="driver-card" title={t(people)} beside={<AssignButton driverIds={driverIds} />}>
      {ordered.length === 0 && (
        <Typography translatable capitalize color="muted_text">{`no ${people} assigned`}</Typography>
      )}
      <DriversFailure driverIds={driverIds} />
      {ordered.map((id) => (
        <DriverButtonList key={id} driverId={id} isActive={id === activeId} />
      ))}
    </SheetCard>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  assign: { color: colors.link },
  driver: { gap: 6, paddingBottom: 10, borderBottomWidth: 1, borderColor: colors.border_color },
  name: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: -6,
    padding: 6,
    borderRadius: 6,
  },
  active: { backgroundColor: hexToRgbA(colors.good, 0.08) },
  activeName: { color: '#25a25a' },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colors.good },
  phones: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
