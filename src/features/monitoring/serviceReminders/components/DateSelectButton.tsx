import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { format, isValid } from 'date-fns';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/controls/FieldFrame';
import { DateTimeDialog } from '@/ui/datePicker/DateTimeDialog';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface DateSelectButtonProps {
  date?: Date | null;
  setDate: (date: Date) => void;
}

/** Shows a moment, and lets another be picked that isn't in the future. */
export function DateSelectButton({ date, setDate }: DateSelectButtonProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const [openedAt, setOpenedAt] = useState<Date>();
  if (!date) return null;
  const close = () => setOpenedAt(undefined);

  return (
    <>
      <Pressable role="button" onPress={() => setOpenedAt(new Date())}>
        <FieldFrame end={<MaterialCommunityIcons name="calendar-clock" size={22} color={colors.primary} />}>
          <Typography size={16} style={styles.date}>
            {isValid(date) ? format(date, 'd MMM yyyy, K:mm aa') : '--'}
          </Typography>
        </FieldFrame>
      </Pressable>
      {openedAt && (
        <DateTimeDialog
          visible
          mode="datetime"
          value={isValid(date) ? date : openedAt}
          maximumDate={openedAt}
          labels={{ confirm: t('confirm'), cancel: t('cancel') }}
          onConfirm={(picked) => {
            close();
            setDate(picked);
          }}
          onCancel={close}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ date: { flex: 1 } });
