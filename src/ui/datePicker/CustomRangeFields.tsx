import { format } from 'date-fns';
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { type CustomField, type CustomValues, dialogFor, startsAfterEnd } from './customRange';
import { DateTimeDialog } from './DateTimeDialog';
import { useDatePickerContext } from './pickerContext';

interface CustomRangeFieldsProps {
  /** What the buttons show. */
  shown: CustomValues;
  patterns: { date: string; time: string };
}

const ENDS: { label: string; date: CustomField; time: CustomField }[] = [
  { label: 'start', date: 'startDate', time: 'startTime' },
  { label: 'end', date: 'endDate', time: 'endTime' },
];

/** Buttons for the days and clock times of a range, each with its dialog. */
export function CustomRangeFields({ shown, patterns }: CustomRangeFieldsProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { rules, choose, customValues, setCustomValues } = useDatePickerContext();
  const [dialog, setDialog] = useState<{ field: CustomField } & ReturnType<typeof dialogFor>>();

  const open = (field: CustomField) => {
    choose('custom');
    setDialog({ field, ...dialogFor(field, customValues, rules, new Date()) });
  };

  const close = () => setDialog(undefined);

  const confirm = (field: CustomField, picked: Date) => {
    close();
    if (field === 'startDate' && startsAfterEnd(picked, customValues)) showSnackbar(t('invalid date'));
    else setCustomValues({ ...customValues, [field]: picked });
  };

  const button = (field: CustomField, pattern: string) => (
    <Button
      mode="text"
      uppercase={false}
      textColor={styles.buttonText.color}
      style={styles.button}
      contentStyle={styles.buttonContent}
      labelStyle={styles.buttonText}
      onPress={() => open(field)}
    >
      {format(shown[field], pattern)}
    </Button>
  );

  return (
    <View style={styles.ends}>
      {ENDS.map(({ label, date, time }) => (
        <View key={label}>
          <Typography translatable capitalize semiBold color="superDarkGrey" style={styles.label}>
            {label}
          </Typography>
          <View style={styles.buttons}>
            {button(date, patterns.date)}
            {rules.timeEnabled && button(time, patterns.time)}
          </View>
        </View>
      ))}
      {dialog && (
        <DateTimeDialog
          visible
          {...dialog}
          labels={{ confirm: t('ok'), cancel: t('cancel') }}
          onConfirm={(picked) => confirm(dialog.field, picked)}
          onCancel={close}
        />
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  ends: { gap: 10 },
  label: { marginBottom: 4, marginLeft: 4 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, borderRadius: 10, backgroundColor: colors.background },
  buttonContent: { height: 44 },
  buttonText: { color: colors.link, fontFamily: fonts.medium.fontFamily, fontSize: 16, letterSpacing: 0 },
}));
