import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@/core/env/buildConfig';
import { isOrtexBuild } from '@/core/env/variants';
import { isStoreUpdateAvailable, startStoreUpdate } from '@/platform/updates';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const asksStore = buildConfig.ENV === 'prod' || isOrtexBuild;

/** Offers a newer version of the app once per start. */
export function UpdateModal() {
  const { colors } = useAppTheme();
  const [isVisible, setVisible] = useState(false);
  const hide = () => setVisible(false);

  useEffect(() => {
    // Without a store or network the app goes on as it is.
    if (asksStore) isStoreUpdateAvailable().then(setVisible, () => {});
  }, []);

  const update = () => {
    hide();
    startStoreUpdate().catch(() => {});
  };

  return (
    <CustomModal isVisible={isVisible} onBackButtonPress={hide} animation="slide">
      <View style={styles.sheet}>
        <Typography semiBold size={20}>
          Update Available
        </Typography>
        <MaterialCommunityIcons name="tray-arrow-down" size={30} color={colors.primary} />
        <Typography size={16} color="backdrop" style={styles.text}>
          A new app update is available on Google Play.
        </Typography>
        <View style={styles.buttons}>
          <Button mode="outlined" uppercase={false} style={styles.button} onPress={hide}>
            Later
          </Button>
          <Button mode="contained" uppercase={false} style={styles.button} onPress={update}>
            Update
          </Button>
        </View>
      </View>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
  },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
