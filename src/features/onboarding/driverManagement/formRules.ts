import type { ContactDetails, PersonalDetails } from '@/features/data/drivers/types';

export const NAME_REGEX = /^(?=.*[a-zA-Z])[a-zA-Z ]{2,30}$/;
export const ALPHANUMERIC_REGEX = /^(?=.*[a-zA-Z0-9])[a-zA-Z0-9- ]+$/;
const PHONE_REGEX = /^[0-9]{10}$/;
/** From 18 to 99. */
const AGE_REGEX = /^(1[89]|[2-9][0-9])$/;

interface Rule {
  required?: boolean;
  /** An empty value isn't held against it. */
  pattern?: RegExp;
  /** A translation key. */
  message: string;
}

export type Rules<Values> = { [Field in keyof Values]?: Rule };

/** The first step asks for the phone number too. */
export type PersonalStepValues = PersonalDetails & Pick<ContactDetails, 'phoneNumber'>;

const phoneNumber: Rule = { required: true, pattern: PHONE_REGEX, message: 'Invalid Phone Number' };

export const PERSONAL_RULES: Rules<PersonalStepValues> = {
  name: { required: true, pattern: NAME_REGEX, message: 'Invalid name' },
  age: { pattern: AGE_REGEX, message: 'age must be between 18 and 99' },
  drivingLicenseNumber: {
    required: true,
    pattern: ALPHANUMERIC_REGEX,
    message: 'invalid driving license number',
  },
  expiryDate: { required: true, message: 'Expiry date cannot be empty' },
  badgeNumber: { pattern: ALPHANUMERIC_REGEX, message: 'Invalid Badge Number' },
  phoneNumber,
};

export const CONTACT_RULES: Rules<ContactDetails> = {
  phoneNumber,
  emergencyMobileNumber: { pattern: PHONE_REGEX, message: 'invalid emergency mobile number' },
  relationWithDriver: { pattern: NAME_REGEX, message: 'Invalid relation with driver' },
};

/** The message of each field that breaks its rule. */
export function findErrors<Values>(values: Values, rules: Rules<Values>) {
  const errors: { [Field in keyof Values]?: string } = {};
  for (const field in rules) {
    const rule: Rule | undefined = rules[field];
    const text = String(values[field] ?? '');
    if (text ? rule?.pattern?.test(text) === false : rule?.required) errors[field] = rule?.message;
  }
  return errors;
}
