import { View } from 'react-native';
import type { ClusterGroups } from '@/features/maps/tripHistory/getPointsInCluster';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { IncidentBadge, useIncidentMapColor } from './IncidentBadge';

function Pill({ type, count }: { type: string; count: number }) {
  const styles = useStyles();
  const borderColor = useIncidentMapColor(type);
  return (
    <View style={[styles.pill, { borderColor }]}>
      <IncidentBadge type={type} style={styles.badge} />
      <Typography semiBold size={15} style={styles.count}>
        {count}
      </Typography>
    </View>
  );
}

/** A glyph and a count for each type of incident in a cluster. */
export function IncidentCluster({ clusterGroups }: { clusterGroups: ClusterGroups }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {Array.from(clusterGroups, ([type, points]) => (
        <Pill key={type} type={type} count={points.length} />
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  // All types of a month in one line would be as wide as the map.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 2, maxWidth: 140 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 0.5,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  badge: { width: 22, height: 22 },
  count: { paddingLeft: 3, paddingRight: 7 },
}));
