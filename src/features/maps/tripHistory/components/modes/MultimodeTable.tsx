import { View } from 'react-native';
import { useIsBranchManager } from '@/core/access/users';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useUnits } from '@/core/units/UnitsProvider';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getModeFigures, MODE_COLOR_ROLES, type ModeList } from '@/features/maps/tripHistory/modeBreakdown';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Seven figures for each of the three modes. */
export function MultimodeTable({ modes, labels }: { modes: ModeList; labels: readonly string[] }) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const units = useUnits();
  const { getEfficiency } = useVehicleFuel({ vehicleId: useCurrentVehicleId() });
  const isBranchManager = useIsBranchManager();

  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.header}>
        <View style={styles.title} />
        {MODE_COLOR_ROLES.map((role, position) => (
          <View key={role} role="columnheader" style={[styles.column, { borderBottomColor: colors[role] }]}>
            <Typography semiBold size={14} color="text_muted" numberOfLines={1} style={styles.label}>
              {labels[position]}
            </Typography>
          </View>
        ))}
      </View>
      {getModeFigures(modes, { units, getEfficiency, isBranchManager }).map(({ title, glyph, cells }) => (
        <View key={title} role="row" style={styles.row}>
          <View role="rowheader" style={styles.title}>
            <AppIcon name={glyph} size={22} color={colors.text_muted} style={styles.glyph} />
            <Typography
              translatable
              lowerBeforeTranslate
              startCase
              color="muted_text"
              numberOfLines={2}
              style={styles.words}
            >
              {title}
            </Typography>
          </View>
          {MODE_COLOR_ROLES.map((role, position) => (
            <Typography key={role} role="cell" size={title === 'Mileage' ? 13 : 14} style={styles.cell}>
              {cells[position]}
            </Typography>
          ))}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  table: { marginBottom: 10, paddingHorizontal: 12 },
  header: { flexDirection: 'row', height: 30 },
  column: { flex: 1, justifyContent: 'center', marginHorizontal: 2, borderBottomWidth: 3 },
  label: { textAlign: 'center', textTransform: 'uppercase', letterSpacing: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: 0.6,
    borderBottomColor: colors.border_color,
  },
  title: { flex: 2.2, flexDirection: 'row', alignItems: 'center' },
  glyph: { width: 28 },
  words: { flex: 1 },
  cell: { flex: 1, marginHorizontal: 2, textAlign: 'center' },
}));
