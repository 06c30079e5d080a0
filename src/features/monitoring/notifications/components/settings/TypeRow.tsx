/*
 * Shows one alert type as a pressable settings row, with an icon for each channel that is on, or
 * the word "off" when there is none. The same channel list yields both the icons and the spoken
 * label, so the two can't disagree. The row changes nothing itself; a press is left to the parent.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { getChannelsOn } from '@/features/monitoring/notifications/typeSettings';
import type { NotificationTypeSetting } from '@/features/monitoring/notifications/types';
import { useTranslation } from '@/i18n';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Every channel that getChannelsOn can return needs an entry here, as the row reads icon and label
 * from it unchecked. The const assertion keeps the icon names as literals, which the typed name of
 * MaterialIcons requires.
 */
const CHANNEL_LOOKS = {
  sms: { icon: 'sms', label: 'SMS' },
  push: { icon: 'notifications', label: 'push notifications' },
  email: { icon: 'email', label: 'email' },
} as const;

interface Props {
  /**
   * Its name also picks the alert icon, except that "over_acc" borrows the one of
   * "harsh_acceleration".
   */
  row: NotificationTypeSetting;
  label: string;
  onPress: () => void;
}

/** An alert type with the channels by which it comes. */
export function TypeRow({ row, label, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const channels = getChannelsOn(row).map((channel) => CHANNEL_LOOKS[channel]);
  // The icons are hidden from screen readers, so this text carries the state for them. With sms
  // and email on, it joins their translated labels with a comma; with no channel the join gives an
  // empty string and the translation of "off" steps in.
  const state = channels.map((channel) => t(channel.label)).join(', ') || t('off');

  return (
    <TouchableRipple
      role="button"
      aria-label={`${label}: ${state}`}
      testID="notification-type"
      onPress={onPress}
    >
      <View style={styles.row}>
        <AlertIcon size="small" data={{ type: row.name === 'over_acc' ? 'harsh_acceleration' : row.name }} />
        <Typography size={16} style={styles.label}>
          {label}
        </Typography>
        {channels.map(({ icon }) => (
          <MaterialIcons key={icon} aria-hidden name={icon} size={20} color={colors.primary} />
        ))}
        {channels.length === 0 && (
          <Typography translatable toUpper color="muted_text">
            off
          </Typography>
        )}
        <MaterialIcons aria-hidden name="chevron-right" size={24} color={colors.muted_text} />
      </View>
    </TouchableRipple>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 60,
    paddingLeft: 16,
    paddingRight: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border_color,
  },
  label: { flex: 1, marginLeft: 6 },
}));
