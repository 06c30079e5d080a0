/*
 * Draws one cell of the comparison: the item's label, its drawing and its value for a single
 * vehicle. The cell reads its own entry from the state by section path, vehicle id and item key.
 * That raw entry goes to getImageSource for the drawing and to getValueWithUnit for the text, and
 * the chosen source then also decides how a breakdown is laid out.
 */
import { View } from 'react-native';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { getImageSource } from '@/features/fleet/vehicleComparison/getImageSource';
import { getValueWithUnit } from '@/features/fleet/vehicleComparison/getValueWithUnit';
import { usePickedVehicle } from '@/features/fleet/vehicleComparison/hooks/usePickedVehicle';
import { useVehicleComparisonSelector } from '@/features/fleet/vehicleComparison/hooks/useVehicleComparisonSelector';
import {
  type ComparisonItem,
  type ComparisonSection,
  iconSizes,
  LABEL_UNITS,
} from '@/features/fleet/vehicleComparison/sections';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ImageOrPieChartView } from './ImageOrPieChartView';
import { ItemValueColumnView } from './ItemValueColumnView';

interface Props {
  vehicleId: string;
  item: ComparisonItem;
  /** Of the item in its section. */
  place: number;
  parentKey: ComparisonSection['parentKey'];
}

/** One item of one vehicle. */
export function ItemView({ vehicleId, item, place, parentKey }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  // The vehicle's own fuel formatters are spread last, so they win over a general one of the same
  // name.
  const formatters = { ...useUnitsWithDecimals(), ...usePickedVehicle(vehicleId).fuel };
  const { title, key, icon, translation, unitConverter, defaultUnit, concatKey, concatKeyDefaultUnit } = item;
  const entry = useVehicleComparisonSelector(parentKey, vehicleId, key);
  // A hook may not be skipped, so an item without a concatKey still calls it, with an empty path.
  // What comes back then does no harm unless it is a number, as getValueWithUnit leaves out any
  // other second entry.
  const second = useVehicleComparisonSelector(concatKey ? parentKey : '', concatKey && vehicleId, concatKey);
  // The error stands beside the records, so "x.data" is read as "x.error". A missing error comes
  // back as '', which counts as no failure.
  const hasFailed = Boolean(useVehicleComparisonSelector(parentKey.replace('.data', '.error')));
  // An empty record is truthy and so counts as known: its items read "NA" even when the section
  // has an error.
  const isKnown = Boolean(useVehicleComparisonSelector(parentKey, vehicleId));
  const source = getImageSource(icon, entry);
  // "NA" would say that the vehicle has no such figure, when its figures merely failed to load.
  const value =
    hasFailed && !isKnown
      ? ''
      : getValueWithUnit(entry, formatters, unitConverter, defaultUnit, second, concatKeyDefaultUnit);

  // The vehicles of a row share the same place, so the shading of even places runs across the
  // whole row.
  return (
    <View testID={`compared-${key}`} style={[styles.column, place % 2 === 0 && styles.shaded]}>
      <Typography size={12} color="lightBlack" style={styles.label}>
        {t(title.toLowerCase(), {
          n: translation?.n,
          unit: translation?.unit && LABEL_UNITS[translation.unit],
        })}
      </Typography>
      <View style={[styles.drawing, icon === 'getFromValue' && styles.roomForAnyGlyph]}>
        <ImageOrPieChartView source={source} entry={entry} item={item} />
      </View>
      <ItemValueColumnView value={value} subSections={item.subSections} source={source} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  column: {
    flex: 1,
    minWidth: 0,
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 4,
    backgroundColor: colors.white,
  },
  shaded: { backgroundColor: colors.lighestGrey },
  label: { textAlign: 'center' },
  drawing: { alignItems: 'center', justifyContent: 'center' },
  // The vehicles' glyphs differ in size, and their values are to stand on one line.
  roomForAnyGlyph: { height: iconSizes.large },
}));
