/*
 * A phone field with the calling code drawn in front of the input, outside its value. Typed or
 * pasted text passes through toPhoneNumber before it reaches the owner, who holds the number.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n';
import { TextField } from '@/ui/controls/TextField';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { toPhoneNumber } from '../phoneNumbers';

interface Props {
  callingCode: string;
  number: string;
  /**
   * Gets at most ten digits, or an empty string when the field is cleared. With +91, a pasted
   * "098220 12345" arrives as 9822012345.
   */
  onChange: (number: string) => void;
  /** Translation key. */
  placeholder: string;
  /**
   * Drawn in front of the calling code.
   */
  start?: ReactNode;
  error?: string;
}

/** Takes a national number, digits only. */
export function PhoneField({ callingCode, number, onChange, placeholder, start, error }: Props) {
  const { t } = useTranslation();
  return (
    <TextField
      autoFocus
      inputMode="tel"
      autoComplete="tel-national"
      label={startCase(t('phone no'))}
      placeholder={t(placeholder)}
      error={error}
      start={
        <>
          {start}
          <Typography size={16}>{callingCode}</Typography>
        </>
      }
      value={number}
      onChangeText={(text) => onChange(toPhoneNumber(text, callingCode))}
      onClear={() => onChange('')}
    />
  );
}
