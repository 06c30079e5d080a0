/*
 * Places the night-driving form in relation to the log that it wraps. `useNightDrivingForm`
 * decides from the chosen filters whether the form is shown, whether the button is offered and
 * which of two layouts applies. The form either replaces the log or is drawn after it as a cover.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { ASSETS_URL } from '@/core/env/constants';
import { useNightDrivingForm } from '@/features/monitoring/alerts/hooks/useNightDrivingForm';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { NightDrivingAlert } from './NightDrivingAlert';

interface NightDrivingWrapperProps {
  selectedFilters: readonly string[];
  /** The log. */
  children: ReactNode;
}

/** Offers the night-driving rule beside the log. It draws no view of its own, so the form can cover the whole screen. */
export function NightDrivingWrapper({ selectedFilters, children }: NightDrivingWrapperProps) {
  const styles = useStyles();
  const { accountId, mayConfigure, isShown, open, formProps } = useNightDrivingForm(selectedFilters);
  // The key gives another account a form of its own. Without it, choices made for one account
  // would stay on the screen for the next.
  const form = isShown && <NightDrivingAlert key={accountId} {...formProps} />;
  // Here the log isn't rendered at all. In the full-screen case below it stays mounted under the
  // form, so its state is still there when the form closes.
  if (form && !formProps.fullscreenMode) return form;
  return (
    <>
      {mayConfigure && (
        <View style={styles.bar}>
          <TouchableOpacity role="button" onPress={open} style={styles.button}>
            <Image source={{ uri: `${ASSETS_URL}misc/config-setting.png` }} style={styles.icon} />
            <Typography translatable startCase semiBold color="primary">
              Config
            </Typography>
          </TouchableOpacity>
        </View>
      )}
      {children}
      {form}
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { alignItems: 'flex-end', backgroundColor: colors.greySearchColor },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 15 },
  icon: { width: 20, height: 20 },
}));
