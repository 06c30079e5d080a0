/*
 * Puts an information icon beside the list's tools and opens a dialog that describes the vehicle
 * states. The account's kind selects the sections, and StatusDescriptions renders them. Visibility
 * lives here, and the dialog gets only a way to close itself.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useIsCeAccount, useIsEvAccount } from '@/core/store/selectors';
import { getDefaultVehicleStatusDescription } from '@/features/fleet/vehicleList/statusDescriptions';
import { useTranslation } from '@/i18n';
import { CustomModal } from '@/ui/controls/CustomModal';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { StatusDescriptions } from './StatusDescriptions';

/**
 * Kept untranslated, because StatusDescriptions translates the title it is given. Passing it a
 * translated text would look that text up as a key.
 */
const TITLE = 'Status Description';

/** Explains the states that the account's vehicles can be in. */
export function InformationButton() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const [isVisible, setVisible] = useState(false);
  const isCEAccount = useIsCeAccount();
  const isEVAccount = useIsEvAccount();
  const sections = getDefaultVehicleStatusDescription({ isCEAccount, isEVAccount });
  // Shared by the dialog's own close control and the system's back button. The backdrop is given
  // no handler here.
  const close = () => setVisible(false);

  return (
    <>
      <TouchableOpacity
        role="button"
        aria-label={t(TITLE)}
        onPress={() => setVisible(true)}
        style={styles.button}
      >
        <Ionicons name="information-circle-outline" size={30} color={colors.primary} />
      </TouchableOpacity>
      <CustomModal isVisible={isVisible} animation="fade" onBackButtonPress={close}>
        <StatusDescriptions title={TITLE} sections={sections} onClose={close} />
      </CustomModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 44, paddingLeft: 6, alignItems: 'center', justifyContent: 'center' },
});
