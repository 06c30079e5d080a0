import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { FormPage } from '@/ui/controls/FormPage';
import { showSnackbar } from '@/ui/controls/snackbar';
import { TextField } from '@/ui/controls/TextField';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { CostInput } from '../components/CostInput';
import { DateSelectButton } from '../components/DateSelectButton';
import type { CurrencyCode } from '../currencies';
import { useServiceLogForm } from '../hooks/useServiceLogForm';

const CURRENCY_SIGNS: Partial<Record<CurrencyCode, string>> = { USD: '($)', INR: '(₹)' };

/** Declares no module: the reminders' screen stays mounted beneath it. */
export function AddServiceLogScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const leave = useLeaveScreen();
  const { data } = useRoute<RouteProp<RouteParamList, 'AddServiceLogScreen'>>().params;
  const { form, mistakes, isSending, mustWait, edit, dismiss, send } = useServiceLogForm(data, () => {
    showSnackbar(withOneCapital(t('successful')), { color: 'good' });
    leave();
  });

  const odometerTitle = withOneCapital(t('Odomoter Reading (Kms)'));
  const hoursTitle = t('Engine Hours (Hrs)');
  const buttons = (
    <View style={styles.buttons}>
      <Button
        mode="outlined"
        uppercase={false}
        contentStyle={styles.button}
        onPress={() => navigation.goBack()}
      >
        {t('Cancel')}
      </Button>
      <Button
        mode="contained"
        uppercase={false}
        contentStyle={styles.button}
        loading={mustWait}
        disabled={mustWait}
        onPress={send}
      >
        {t('Add')}
      </Button>
    </View>
  );

  return (
    <>
      <AlertModal
        visible={mistakes.includes('date')}
        title={withOneCapital(t('error'))}
        subtitle="invalid service date"
        buttons={[{ text: withOneCapital(t('ok')), isPrimary: true }]}
        onClose={() => dismiss('date')}
      />
      <FormPage isSending={isSending} action={buttons}>
        <Field title={t('Service Date')} isStarred>
          <DateSelectButton date={form.date} setDate={edit('date')} />
        </Field>
        <Field
          title={`${t('Service Cost')} ${CURRENCY_SIGNS[form.currency] ?? ''}`}
          error={mistakes.includes('cost') && t('please enter cost')}
        >
          <CostInput
            cost={form.cost}
            setCost={edit('cost')}
            currency={form.currency}
            setCurrency={edit('currency')}
          />
        </Field>
        <Field title={odometerTitle} error={mistakes.includes('odometer') && t('please enter odometer')}>
          <TextField
            accessibilityLabel={odometerTitle}
            keyboardType="number-pad"
            value={form.odometer}
            onChangeText={edit('odometer')}
          />
        </Field>
        <Field title={hoursTitle} error={mistakes.includes('engineHours') && t('please enter engine hours')}>
          <TextField
            accessibilityLabel={hoursTitle}
            keyboardType="number-pad"
            value={form.engineHours}
            onChangeText={edit('engineHours')}
          />
        </Field>
        <Field title={t('Comment')}>
          <TextField
            multiline
            autoCapitalize="sentences"
            placeholder={withOneCapital(t('add comment'))}
            value={form.comment}
            onChangeText={edit('comment')}
          />
        </Field>
      </FormPage>
    </>
  );
}

interface FieldProps {
  title: string;
  isStarred?: boolean;
  error?: string | false;
  children: ReactNode;
}

function Field({ title, isStarred = false, error, children }: FieldProps) {
  return (
    <View style={styles.field}>
      <Typography semiBold size={15} color="superDarkGrey">
        {title}
        {isStarred && <Typography color="parked">*</Typography>}
      </Typography>
      {error && (
        <Typography capitalize role="alert" size={14} color="error" style={styles.error}>
          {error}
        </Typography>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  error: { textAlign: 'right' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
  button: { minWidth: 104, height: 46 },
});
