import type { CountryCode } from 'libphonenumber-js/min';
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { CountryPicker, type PickedCountry } from '@/ui/countryPicker/CountryPicker';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { TextField } from './TextField';

interface PrefixProps {
  disabled?: boolean;
  /** India unless given. */
  initialCountry?: PickedCountry;
  onSelectCountry?: (chosen: { country: CountryCode; prefix: string }) => void;
}

interface Props extends PrefixProps, Omit<ComponentProps<typeof TextField>, 'label' | 'error' | 'start'> {
  /** Shown as given. */
  title?: string;
  /** Puts a star behind the title. */
  mandatory?: boolean;
  placeholderText?: string;
  /** Without it the field never looks wrong. */
  checkValidity?: boolean;
  isValidInput?: boolean;
  /** A translation key in any case. */
  invalidInputMessage?: string;
  disableCapitalize?: boolean;
  /** Puts a country and its calling code before the text. */
  showPhonePrefix?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const INDIA: PickedCountry = { country: 'IN', callingCode: '+91' };

function PhonePrefix({ disabled, initialCountry = INDIA, onSelectCountry }: PrefixProps) {
  const [{ country, callingCode }, setPicked] = useState(initialCountry);
  const pick = (picked: PickedCountry) => {
    setPicked(picked);
    onSelectCountry?.({ country: picked.country, prefix: picked.callingCode });
  };
  return (
    <>
      <CountryPicker country={country} disabled={disabled} onPick={pick} />
      <Typography size={16} color={disabled ? 'muted_text' : 'text'}>
        {callingCode}
      </Typography>
    </>
  );
}

/** A field of a form that is checked as a whole. */
export function InputWithTitle({
  title,
  mandatory = false,
  placeholderText,
  checkValidity = false,
  isValidInput = false,
  invalidInputMessage = 'invalid input',
  disableCapitalize = false,
  showPhonePrefix = false,
  initialCountry,
  onSelectCountry,
  containerStyle,
  ...field
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={containerStyle}>
      {title ? (
        <Typography size={16} style={styles.title}>
          {title}
          {mandatory && (
            <Typography bold color="critical">
              {' *'}
            </Typography>
          )}
        </Typography>
      ) : null}
      <TextField
        placeholder={placeholderText}
        autoCapitalize={disableCapitalize ? 'none' : 'sentences'}
        error={
          checkValidity && !isValidInput ? withOneCapital(t(invalidInputMessage.toLowerCase())) : undefined
        }
        start={
          showPhonePrefix && (
            <PhonePrefix
              disabled={field.disabled}
              initialCountry={initialCountry}
              onSelectCountry={onSelectCountry}
            />
          )
        }
        {...field}
      />
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 6 } });
