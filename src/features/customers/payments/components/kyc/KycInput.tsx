import type { ComponentProps } from 'react';
import type { KycFormControl } from '@/features/customers/payments/hooks/useKycForm';
import type { KycField } from '@/features/customers/payments/kyc/rules';
import { TextField } from '@/ui/controls/TextField';

interface Props extends ComponentProps<typeof TextField> {
  form: KycFormControl;
  field: KycField;
}

/** Not an `InputWithTitle`, which would make "Invalid pan" of a message. */
export function KycInput({ form, field, ...look }: Props) {
  return <TextField autoCapitalize="sentences" {...form.bind(field)} {...look} />;
}
