/*
 * Draws a row that names the tank's period and opens the date picker when tapped, and below it,
 * for staff, a check box for ignored events. A picked period goes through asPicked to
 * onValueChange. The bar doesn't keep it, so the name changes only when the host passes the new
 * period back as timing.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity } from 'react-native';
import { useIsMarsolvUser } from '@/core/access/users';
import { useTranslation } from '@/i18n';
import { CheckBox } from '@/ui/controls/CheckBox';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { asPicked, namePeriod, type TankPeriod } from '../tankPeriod';

interface DateControlBarProps {
  timing: TankPeriod;
  /**
   * Receives the period as asPicked returns it, not as the picker gives it.
   */
  onValueChange: (period: TankPeriod) => void;
  /** With a setter, the operator's staff can ask for the events that were marked as ignored. */
  isIgnored?: boolean;
  setIsIgnored?: (isIgnored: boolean) => void;
  /**
   * True by default, but it can only hide the box: without setIsIgnored, or for people who aren't
   * staff, there is none either way.
   */
  showIgnoredSwitch?: boolean;
}

/** Names a tank's period and opens the picker for another. */
export function DateControlBar({
  timing,
  onValueChange,
  isIgnored,
  setIsIgnored,
  showIgnoredSwitch = true,
}: DateControlBarProps) {
  const { t } = useTranslation();
  const isStaff = useIsMarsolvUser();
  const styles = useStyles();
  const now = useNow();
  const { openDatePicker } = useDatePicker({
    timeEnabled: true,
    customTabEnabled: false,
    passedTime: timing,
  });
  return (
    <>
      <TouchableOpacity
        role="button"
        testID="period-row"
        onPress={() => openDatePicker((period) => onValueChange(asPicked(period)))}
        style={styles.row}
      >
        <MaterialCommunityIcons aria-hidden name="calendar" size={26} style={styles.icon} />
        <Typography translate size={15} style={styles.name}>
          {namePeriod(timing, now)}
        </Typography>
        <MaterialCommunityIcons aria-hidden name="pencil" size={20} style={styles.icon} />
      </TouchableOpacity>
      {isStaff && showIgnoredSwitch && setIsIgnored && (
        <CheckBox title={startCase(t('get ignored'))} value={isIgnored} onValueChange={setIsIgnored} />
      )}
    </>
  );
}

/**
 * The name takes the width that the two icons leave, so a long period doesn't push the pencil out
 * of the row.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginTop: 8,
    paddingHorizontal: 15,
    backgroundColor: colors.background,
  },
  icon: { color: colors.backdrop },
  name: { flex: 1 },
}));
