import { StyleSheet, View } from 'react-native';
import type { KycFormControl } from '@/features/customers/payments/hooks/useKycForm';
import { countries, toPickerItems } from '@/features/customers/payments/kyc/countries';
import type { AddressFields, KycField } from '@/features/customers/payments/kyc/rules';
import { statesByCountry } from '@/features/customers/payments/kyc/statesByCountry';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { Typography } from '@/ui/text/Typography';
import { KycInput } from './KycInput';

interface Props {
  form: KycFormControl;
  title: string;
  fields: AddressFields;
  disabled?: boolean;
}

export function AddressInputs({ form, title, fields, disabled = false }: Props) {
  const states = toPickerItems(statesByCountry[form.values[fields.country]] ?? []);
  const shared = { form, disabled };
  return (
    <View testID={title} style={styles.section}>
      <KycInput {...shared} field={fields.address} label={title} placeholder="Enter address" />
      <View style={styles.row}>
        <View style={styles.half}>
          <KycInput {...shared} field={fields.city} label="City" placeholder="Enter City" />
        </View>
        <View style={styles.half}>
          <KycInput
            {...shared}
            field={fields.zip}
            label="PIN Code"
            placeholder="PIN Code"
            keyboardType="number-pad"
          />
        </View>
      </View>
      <View style={styles.row}>
        <RegionPicker {...shared} field={fields.country} noun="Country" items={countries} />
        <RegionPicker {...shared} field={fields.state} noun="State" items={states} />
      </View>
    </View>
  );
}

interface PickerProps extends Pick<Props, 'form' | 'disabled'> {
  field: KycField;
  noun: string;
  items: typeof countries;
}

function RegionPicker({ form, field, noun, items, disabled }: PickerProps) {
  const error = form.errorOf(field);
  return (
    <View style={styles.half}>
      <SearchableSelect
        searchable
        autoFilter
        items={items}
        value={form.values[field]}
        disabled={disabled}
        placeholder={`Select ${noun}`}
        searchablePlaceholder={`Search ${noun}`}
        containerStyle={styles.picker}
        onChangeItem={({ value }) => form.change(field, value)}
      />
      {error ? (
        <Typography role="alert" size={14} color="danger" style={styles.error}>
          {error}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  picker: { height: 52, borderRadius: 10 },
  error: { marginTop: 4 },
});
