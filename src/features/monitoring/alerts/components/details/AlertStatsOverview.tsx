/*
 * Lays out a camera alert's statistics as small boxes, each with its name above and its value
 * inside. An empty or absent list gives a line of text instead. The obstruction type is filtered
 * out unless useIsMarsolvUser says that the user is staff.
 */
import { View } from 'react-native';
import { useIsMarsolvUser } from '@/core/access/users';
import { OBSTRUCTION_TYPE, type Statistic } from '@/features/monitoring/alerts/details/contextualInfo';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The figures of a camera alert. What the camera took the obstacle for is shown to the operator's staff only. */
export function AlertStatsOverview({ stats = [] }: { stats?: readonly Statistic[] }) {
  const styles = useStyles();
  const isStaff = useIsMarsolvUser();
  // Hooks stand above this return, since React needs them called in the same order on each render.
  if (stats.length === 0) {
    return (
      <Typography translatable startCase semiBold style={styles.none}>
        no data available!
      </Typography>
    );
  }
  // The name serves as key, so names in one list must differ. A value of 12 with the unit km reads
  // "12 km"; without a unit the value stands alone.
  return (
    <View style={styles.row}>
      {stats
        .filter(({ name }) => isStaff || name !== OBSTRUCTION_TYPE)
        .map(({ name, value, unit }) => (
          <View key={name} style={styles.item}>
            <Typography size={12} color="muted_text">
              {name}
            </Typography>
            <View style={styles.box}>
              <Typography semiBold size={15}>
                {unit ? `${value} ${unit}` : value}
              </Typography>
            </View>
          </View>
        ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  none: { textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  item: { minWidth: 96, gap: 4 },
  box: {
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.lightBackground,
  },
}));
