import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import {
  changeField,
  checkFields,
  clearTaxField,
  openEditForm,
  openNewForm,
  setBillType,
  setSameAsBilling,
} from '../kyc/form';
import { isShippingField, KYC_FIELDS, type KycField } from '../kyc/rules';
import type { ZohoCustomer } from '../types';

const TAX_FIELD_CLEARED_AFTER = 100;

/** Where the keyboard's submit key leads. */
const NEXT_INPUT: Partial<Record<KycField, KycField>> = {
  billTo: 'verificationId',
  verificationId: 'billingAddress',
  billingAddress: 'city',
  city: 'pinCode',
  shippingAddress: 'shippingCity',
  shippingCity: 'shippingPinCode',
  name: 'contactNumber',
  contactNumber: 'contactEmail',
};

function useInputRefs() {
  const [inputs] = useState(() => new Map<KycField, TextInputInstance | null>());
  return {
    register: (field: KycField) => (input: TextInputInstance | null) => void inputs.set(field, input),
    focus: (field: KycField) => inputs.get(field)?.focus(),
  };
}

export type KycFormControl = ReturnType<typeof useKycForm>;

export function useKycForm(customer: ZohoCustomer | undefined) {
  const user = useUserInConfig();
  const open = () => (customer ? openEditForm(customer) : openNewForm(user));
  const [form, setForm] = useState(open);
  const [openedFor, setOpenedFor] = useState(customer);
  if (customer !== openedFor) {
    setOpenedFor(customer);
    setForm(open());
  }

  const { register, focus } = useInputRefs();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (field: KycField, text: string) => setForm((held) => changeField(held, field, text));

  /** A shipping address that is a copy shows no messages. */
  const errorOf = (field: KycField) =>
    form.isSameAsBilling && isShippingField(field) ? '' : form.errors[field];

  return {
    ...form,
    change,
    errorOf,
    setSameAsBilling: (isSame: boolean) => setForm((held) => setSameAsBilling(held, isSame)),
    chooseBillType(billType: string) {
      if (billType === form.values.billType) return;
      setForm((held) => setBillType(held, billType));
      // The press takes the focus from the tax number, which is then checked as one of the new type. Clear it after that.
      timer.current = setTimeout(() => setForm(clearTaxField), TAX_FIELD_CLEARED_AFTER);
    },
    /** What ties a text field to the form. */
    bind(field: KycField) {
      const next = NEXT_INPUT[field];
      return {
        ref: register(field),
        value: form.values[field],
        error: errorOf(field),
        onChangeText: (text: string) => change(field, text),
        onBlur: () => setForm((held) => checkFields(held, [field])),
        ...(next &&
          ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => focus(next) } as const)),
      };
    },
    /** Shows every message, and brings the first into view. Tells whether there is none. */
    validate(): boolean {
      const checked = checkFields(form);
      const wrong = KYC_FIELDS.find((field) => checked.errors[field]);
      setForm(checked);
      if (wrong) focus(wrong);
      return !wrong;
    },
  };
}
