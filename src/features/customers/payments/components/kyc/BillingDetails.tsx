import { StyleSheet, View } from 'react-native';
import { capitalize } from '@/core/format/text';
import type { KycFormControl } from '@/features/customers/payments/hooks/useKycForm';
import { BILLINGS_TYPES_LIST, getTaxRule } from '@/features/customers/payments/kyc/rules';
import { callCommandCenterPhone } from '@/features/shared/support/callCommandCenterPhone';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Typography } from '@/ui/text/Typography';
import { KycInput } from './KycInput';

export function BillingDetails({ form, isEdit }: { form: KycFormControl; isEdit: boolean }) {
  const { billType } = form.values;
  const taxTitle = getTaxRule(billType).label;
  return (
    <>
      <View style={styles.types}>
        <Typography
          translatable
          startCase
          semiBold
          size={15}
          color={form.errorOf('billType') ? 'danger' : 'superDarkGrey'}
        >
          Select Account Type
        </Typography>
        <View role="radiogroup" style={styles.choices}>
          {BILLINGS_TYPES_LIST.map((type) => (
            <RadioButton
              key={type}
              label={capitalize(type)}
              checked={type === billType}
              onPress={() => form.chooseBillType(type)}
            />
          ))}
        </View>
      </View>
      <KycInput
        form={form}
        field="billTo"
        label="Bill To"
        placeholder="Enter bill to"
        disabled={isEdit}
        hint={isEdit && <LockedNote />}
      />
      <KycInput
        form={form}
        field="verificationId"
        label={taxTitle}
        placeholder={`Enter ${taxTitle}`}
        autoCapitalize="characters"
      />
    </>
  );
}

const LockedNote = () => (
  <Typography size={13} color="muted_text" style={styles.note}>
    {'Bill To cannot be edited. For more info, '}
    <Typography role="link" color="primary" onPress={callCommandCenterPhone}>
      Call Support
    </Typography>
  </Typography>
);

const styles = StyleSheet.create({
  types: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  choices: { flexDirection: 'row' },
  note: { marginTop: 4 },
});
