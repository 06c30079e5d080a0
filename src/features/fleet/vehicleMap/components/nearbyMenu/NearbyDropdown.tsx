/*
 * Offers a button that opens a sliding menu of things to show near the vehicle. The entries close
 * the menu themselves through the function they are given. Choosing vehicles also leaves a note in
 * a ref, and the dialog for them opens when the menu reports that it is hidden.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNearbyVehiclesVisibility } from '@/features/maps/nearby/hooks/useNearbyVehiclesVisibility';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { NearbyHubsButton, NearbyRudvalenButton, NearbyVehiclesButton } from './entries';

/** The button of the live info window that offers what is near the vehicle. */
export function NearbyDropdown() {
  const { t } = useTranslation();
  const styles = useStyles();
  // Keeps the last entry clear of the screen's lower edge: an inset of 34 gives a padding of 42,
  // none gives 8.
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { setNearbyVehiclesModalVisible } = useNearbyVehiclesVisibility();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  // An iPhone shows no dialog beside a menu that is still on its way out.
  const isDialogNext = useRef(false);
  // Runs after each closing, also by the backdrop or the back button, so the ref has to tell
  // whether vehicles were chosen.
  const openDialog = () => {
    // A tapped push may have opened another screen by now.
    if (isDialogNext.current && navigation.isFocused()) setNearbyVehiclesModalVisible(true);
    // Reset even if the dialog was held back; otherwise a later closing without a choice would
    // open it.
    isDialogNext.current = false;
  };

  return (
    <>
      <Button
        compact
        mode="text"
        icon="near-me"
        accessibilityLabel={t('nearby')}
        onPress={() => setOpen(true)}
      >
        {t('nearby')}
      </Button>
      <CustomModal
        isVisible={isOpen}
        animation="slide"
        onBackdropPress={close}
        onBackButtonPress={close}
        onHidden={openDialog}
      >
        <View role="menu" style={[styles.menu, { paddingBottom: bottom + 8 }]}>
          <AppBar
            title={withOneCapital(t('nearby'))}
            end={<BarButton icon="close" label={t('close')} onPress={close} />}
          />
          <NearbyHubsButton hideNearbyModal={close} />
          <NearbyVehiclesButton
            hideNearbyModal={close}
            onChoose={() => {
              // The entry calls this right after asking the menu to close, in the same press, so
              // the note is there when onHidden comes. A ref keeps it across redraws without
              // causing one.
              isDialogNext.current = true;
            }}
          />
          <NearbyRudvalenButton hideNearbyModal={close} />
        </View>
      </CustomModal>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  menu: {
    overflow: 'hidden',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.background,
  },
}));
