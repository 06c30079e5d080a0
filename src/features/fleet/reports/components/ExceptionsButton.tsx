import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

const RED = '#f04e48';

/** The room that the first line of a card leaves for the button. */
export const BUTTON_ROOM = 40;

/** In the upper right corner of a card: leads straight to its exceptions. With a count it is a filled disc. */
export function ExceptionsButton({ count, onPress }: { count?: number; onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      accessibilityLabel={count ? `${count} ${t('exceptions')}` : t('exceptions')}
      onPress={onPress}
      style={styles.button}
    >
      {count ? (
        <View style={styles.disc}>
          <MaterialCommunityIcons name="alert" size={17} color="white" />
          <Typography bold size={11} numberOfLines={1} style={styles.badge}>
            {count}
          </Typography>
        </View>
      ) : (
        <MaterialCommunityIcons name="alert-circle" size={26} color={RED} />
      )}
    </Pressable>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: {
    position: 'absolute',
    top: 0,
    right: 2,
    width: 50,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: RED,
  },
  badge: {
    position: 'absolute',
    top: -5,
    right: -7,
    minWidth: 17,
    paddingHorizontal: 3,
    lineHeight: 17,
    borderRadius: 9,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.minor,
  },
}));
