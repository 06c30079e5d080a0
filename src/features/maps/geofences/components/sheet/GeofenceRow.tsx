/*
 * Draws the title row and the geofence rows of the table. Both take their columns from the same
 * styles, so titles and cells line up: the name gets three sixths of the width, the other three
 * columns one sixth each. Pressing a row's link hands the whole record to onView.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ShapeIcon } from '../ShapeIcon';

/**
 * Shared by the row's style and the list's layout arithmetic, which have to agree or the scroll
 * offsets go wrong. Text doesn't stretch a row; a long name is cut after two lines.
 */
export const ROW_HEIGHT = 48;
/**
 * Each entry is at once a title's translation key and the name of a style below, so a new one
 * needs its style. The order has to match the cells that GeofenceRow writes out one by one.
 */
const COLUMNS = ['name', 'radius', 'type', 'action'] as const;

/**
 * Of the two styles the later wins: the titles keep the padding and border of a row, but are 34
 * high instead of 48.
 */
export function GeofenceTableHeader() {
  const styles = useStyles();
  return (
    <View style={[styles.row, styles.titles]}>
      {COLUMNS.map((column) => (
        <View key={column} style={styles[column]}>
          <Typography translatable capitalize semiBold size={13} color="muted_text" numberOfLines={1}>
            {column}
          </Typography>
        </View>
      ))}
    </View>
  );
}

interface Props {
  geofence: GeofenceRecord;
  onView: (geofence: GeofenceRecord) => void;
}

/**
 * Skips rendering only while both props are the very same objects as before, onView included.
 */
export const GeofenceRow = memo(function GeofenceRow({ geofence, onView }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.row} testID="geofence-row">
      <Typography size={15} numberOfLines={2} style={styles.name}>
        {geofence.tag || '--'}
      </Typography>
      <View style={styles.radius}>
        <Typography numberOfLines={1}>{geofence.radius || '--'}</Typography>
      </View>
      <View style={styles.type}>
        <ShapeIcon radius={geofence.radius} />
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={14}
        style={styles.action}
        onPress={() => onView(geofence)}
      >
        <Typography translatable capitalize color="primary" style={styles.link}>
          View
        </Typography>
      </TouchableOpacity>
    </View>
  );
});

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  titles: { height: 34 },
  name: { flex: 3 },
  radius: { flex: 1, alignItems: 'flex-end' },
  type: { flex: 1, alignItems: 'flex-end' },
  action: { flex: 1, alignItems: 'flex-end' },
  link: { textDecorationLine: 'underline' },
}));
