/*
 * Shows one phone number as a bordered button and hands it to dial on a press.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { dial } from '../phoneNumbers';

/** A phone number that rings when it is pressed. */
export function DriverButton({ phone }: { phone: string | number }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${t('call driver')} ${phone}`}
      onPress={() => dial(phone, 'tel://')}
      style={styles.button}
    >
      <MaterialCommunityIcons name="phone-outline" size={16} style={styles.icon} />
      <Typography size={15} color="link">
        {String(phone)}
      </Typography>
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.link,
  },
  icon: { color: colors.link },
}));
