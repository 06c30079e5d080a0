/*
 * Shows a driver's expiry date and lets the user pick another in a dialog. The date itself belongs
 * to the owner: it comes in as value and leaves through onChange as an ISO string, while the field
 * keeps just the dialog's state and its earliest day.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { addYears, clamp } from 'date-fns';
import { useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import type { PersonalDetails } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { DateTimeDialog } from '@/ui/datePicker/DateTimeDialog';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Field, type FieldProps } from './fields';

interface Props extends Pick<FieldProps, 'error' | 'fieldRef'> {
  value: PersonalDetails['expiryDate'];
  onChange: (isoDate: string) => void;
}

/**
 * What is left in mark, error and fieldRef, goes on to Field.
 */
export function ExpiryDateField({ value, onChange, ...mark }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isPicking, setPicking] = useState(false);
  // With the form, not with the app, which may have been open for days.
  const [earliest] = useState(() => new Date());
  // Derived from the fixed start, so both limits stay put between renders.
  const latest = addYears(earliest, 20);
  const close = () => setPicking(false);
  const date = toDate(value);
  const shown = date ? getStandardDateString(date, 'date') : t('Select Date');

  // The dialog's value is clamped to its limits: a date that passed last year opens at earliest,
  // one 25 years ahead at latest. The row still shows the stored date, and nothing changes until
  // the user confirms.
  return (
    <Field {...mark} label="expiry date" required>
      <Pressable
        role="button"
        aria-label={`${t('expiry date')}: ${shown}`}
        onPress={() => {
          Keyboard.dismiss();
          setPicking(true);
        }}
        style={styles.row}
      >
        <Typography color={date ? 'text' : 'muted_text'}>{shown}</Typography>
        <Ionicons name="chevron-down" size={20} color="grey" />
      </Pressable>
      <DateTimeDialog
        visible={isPicking}
        mode="date"
        value={clamp(date ?? earliest, { start: earliest, end: latest })}
        minimumDate={earliest}
        maximumDate={latest}
        labels={{ confirm: t('confirm'), cancel: t('cancel') }}
        onConfirm={(picked) => {
          close();
          // Written in UTC, so the text can name another day than the one picked: 2 March, 02:00
          // at UTC+5:30 becomes 1 March, 20:30. Read it back as a date, not by cutting the string.
          onChange(picked.toISOString());
        }}
        onCancel={close}
      />
    </Field>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.disabled,
  },
}));
