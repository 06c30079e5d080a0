import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Whole days of a replay for which the modes are broken down. */
export const MOST_DAYS = 5;

export function InfoAlert() {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <MaterialCommunityIcons name="information-outline" size={30} style={styles.icon} />
      <View style={styles.texts}>
        <Typography translatable lowerBeforeTranslate capitalize bold size={15} color="primary">
          Info
        </Typography>
        <Typography>
          Drevant mode break down is not available for time period greater than{' '}
          <Typography bold>{`${MOST_DAYS} days!`}</Typography>
        </Typography>
      </View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    margin: 15,
    padding: 10,
    borderRadius: 10,
    backgroundColor: hexToRgbA(colors.primary, 0.15),
  },
  icon: { color: colors.primary },
  texts: { flex: 1, marginHorizontal: 10 },
}));
