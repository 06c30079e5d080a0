import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsParentUser } from '@/core/access/users';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { AccountListDropDown } from '@/features/customers/accounts/components/AccountListDropDown';
import { useCameraAccountId } from '@/features/onboarding/installer/hooks/useCameraAccountId';
import {
  setCurrentVehicleForVisionInstaller,
  setSelectedAccountId,
} from '@/features/onboarding/installer/state/visionInstaller';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { VehicleListDropDown } from './VehicleListDropDown';

export function VehicleSelection() {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const { isParentUser } = useIsParentUser(useUserInConfig());
  const { cameraAccountId } = useCameraAccountId();
  const isDetaching = useStateAtPath('visionInstaller.detachVehicle.loading');

  return (
    <View style={styles.pickers}>
      {isParentUser && (
        <AccountListDropDown setSelectedAccountId={(id) => dispatch(setSelectedAccountId(id))} />
      )}
      <VehicleListDropDown
        // Made anew for another account, or it would go on showing the last one's vehicle.
        key={cameraAccountId}
        accountId={cameraAccountId}
        disabled={!cameraAccountId}
        setSelectedVehicle={(vehicle) => vehicle && dispatch(setCurrentVehicleForVisionInstaller(vehicle))}
      />
      {isDetaching && (
        <View style={styles.notice}>
          <Typography>{'Detaching existing camera '}</Typography>
          <ActivityIndicator size="small" color={colors.primary} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pickers: { gap: 12 },
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
