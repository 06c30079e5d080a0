import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity } from 'react-native';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** A round button that fetches a page's data again. */
export function SyncButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <TouchableOpacity role="button" aria-label={t('refresh')} onPress={() => onPress()} style={styles.button}>
      <MaterialCommunityIcons name="sync" size={22} color="grey" style={styles.icon} />
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 21,
    borderColor: colors.inactive_color,
  },
  icon: { transform: [{ rotate: '120deg' }] },
}));
