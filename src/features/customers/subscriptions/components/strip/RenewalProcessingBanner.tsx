/*
 * Shows a bar below the status bar with the news that a renewal is in progress, and exports its
 * wording for the dialog that says the same. OK changes a flag in this component and nothing else:
 * the store doesn't learn that the user has read it.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ASSETS_URL } from '@/core/env/constants';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/**
 * Shown in the renewal dialog too, so a change here alters both.
 */
export const RENEWAL_PROCESSING_TEXT =
  "We are currently processing your subscription renewal and will notify you once it's completed.";

/** Takes the strip's place while a renewal is being processed; "OK" hides it until it is mounted anew. */
export function RenewalProcessingBanner() {
  const { top } = useSafeAreaInsets();
  const styles = useStyles();
  // Lasts as long as the mount. The strip unmounts the banner on the screens it leaves out, so
  // after a visit to one of them it is back, even if OK was pressed before.
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <View style={[styles.inset, { paddingTop: top }]}>
      <View role="status" style={styles.row}>
        <Image source={{ uri: `${ASSETS_URL}misc/Isolation_Mode.svg` }} style={styles.icon} />
        <Typography size={14} color="text" style={styles.text}>
          {RENEWAL_PROCESSING_TEXT}
        </Typography>
        <TouchableOpacity role="button" style={styles.button} onPress={() => setShown(false)}>
          <Typography semiBold color="primary">
            OK
          </Typography>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The row's tint is mostly transparent and lies over the background of `inset`, which also fills
 * the space under the status bar.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  inset: { backgroundColor: colors.background },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 12,
    backgroundColor: hexToRgbA(colors.primary, 0.1),
  },
  icon: { width: 28, height: 28, marginRight: 10 },
  text: { flex: 1 },
  button: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
