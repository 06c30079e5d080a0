/*
 * Draws one state as a pill with the state's translated name in capitals and a vehicle count. It
 * holds no state of its own: selection and count come in as props, and a press only hands the
 * status back, so the parent decides what becomes selected. One colour per status serves both
 * looks, as the fill of a selected chip and as the name's colour on a white one.
 */
import { Pressable } from 'react-native';
import type { ChipState } from '@/features/fleet/vehicleList/vehicleStates';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getVehicleStatusColor } from '@/ui/theme/vehicleStatusColor';

interface StateChipProps {
  status: ChipState;
  /** Nothing while it isn't known. */
  count: number | undefined;
  isSelected: boolean;
  onPress: (status: ChipState) => void;
}

/**
 * The lower-cased status is the translation key, so "ALL" is looked up as "all". A count of 0 is
 * shown as 0, since only null and undefined give way to the dashes.
 */
export function StateChip({ status, count, isSelected, onPress }: StateChipProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const color = getVehicleStatusColor(status, colors);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={() => onPress(status)}
      style={[styles.chip, isSelected && { backgroundColor: color, borderColor: color }]}
    >
      <Typography semiBold size={14} style={{ color: isSelected ? colors.white : color }}>
        {`${toUpperCase(t(status.toLowerCase()))}    `}
      </Typography>
      <Typography semiBold size={14} color={isSelected ? 'white' : 'lightBlack'} style={styles.count}>
        {count ?? '---'}
      </Typography>
    </Pressable>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 16,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  // As wide as the dashes, so that the chips stay under the finger while their numbers load.
  count: { minWidth: 15, textAlign: 'center' },
}));
