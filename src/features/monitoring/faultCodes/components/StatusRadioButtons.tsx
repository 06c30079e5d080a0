/*
 * Lets the user choose whether active or removed faults are listed. The choice lives in
 * `dtcs.statusValue`: `FaultsHistoryList` filters its rows by it, and `useFetchDtcHistory` fetches
 * anew when it changes.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { setDtcHistoryStatusValue } from '../state/actions';

/**
 * `status` is compared strictly with the status of the history's rows, so its spelling must match
 * the data. `label` is a translation key and can change without affecting the filter.
 */
const CHOICES = [
  { status: 'active', label: 'Active' },
  { status: 'removed', label: 'Removed' },
] as const;

export function StatusRadioButtons() {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const styles = useStyles();
  // If the stored value is neither of the two, no button is checked.
  const statusValue = useStateAtPath('dtcs.statusValue');
  return (
    <View role="radiogroup" style={styles.row}>
      <Typography translatable capitalize semiBold size={15} style={styles.label}>
        status
      </Typography>
      {CHOICES.map(({ status, label }) => (
        <RadioButton
          key={status}
          label={withOneCapital(t(label))}
          checked={status === statusValue}
          onPress={() => dispatch(setDtcHistoryStatusValue(status))}
        />
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4,
    paddingLeft: 15,
    paddingRight: 5,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  label: { flex: 1 },
}));
