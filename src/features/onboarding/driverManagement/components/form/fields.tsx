/*
 * Holds the parts that the form steps are built from: a frame with label and error, a themed text
 * input, and the two joined. The joined one splits its props, with label, error and ref going to
 * the frame and the rest to the input. Translation happens in the frame and in the joined field,
 * while the bare input shows its placeholder as it gets it.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { TextInput, type TextInputProps, View, type ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface FieldProps {
  /** A translation key, as is `error`. */
  label: string;
  required?: boolean;
  error?: string;
  /**
   * Lands on the view around label, input and error, so it can serve to find the field on the page
   * but not to focus its input.
   */
  fieldRef?: Ref<ViewInstance>;
}

export const RequiredMark = () => <Typography color="danger">*</Typography>;

export function SectionTitle({ title }: { title: string }) {
  return (
    <Typography translate semiBold size={18} accessibilityRole="header">
      {title}
    </Typography>
  );
}

/** Any input between its label and its error. */
export function Field({ label, required, error, fieldRef, children }: FieldProps & { children: ReactNode }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View ref={fieldRef} style={styles.field}>
      <Typography semiBold size={15} color="muted_text">
        {t(label)} {required && <RequiredMark />}
      </Typography>
      {children}
      {error ? (
        <Typography translate size={13} color="danger" accessibilityRole="alert">
          {error}
        </Typography>
      ) : null}
    </View>
  );
}

/** As high as the selects beside it. */
export function DenseInput({
  isInvalid,
  onFocus,
  onBlur,
  ...input
}: TextInputProps & { isInvalid?: boolean }) {
  const { colors } = useAppTheme();
  // In the style list below, later entries win: an invalid input keeps its danger border even with
  // focus, and a read-only one gets no focus colour. The list stands after the spread props, so it
  // also takes the place of a style passed in.
  const styles = useStyles();
  // Kept only for the border colour. The caller's onFocus and onBlur are taken out of the spread
  // and called from the handlers below, which would otherwise replace them.
  const [isFocused, setFocused] = useState(false);
  return (
    <TextInput
      autoCorrect={false}
      placeholderTextColor={colors.muted_text}
      {...input}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[
        styles.input,
        input.readOnly ? styles.readOnly : isFocused && styles.focused,
        isInvalid && styles.invalid,
      ]}
    />
  );
}

/** Its placeholder is a translation key too. */
export function FormTextField({
  label,
  required,
  error,
  fieldRef,
  placeholder = label,
  ...input
}: FieldProps & TextInputProps) {
  // Without a placeholder the label's key serves for both, so an empty Age field reads as the
  // translation of "Age". The accessibility label is set after the spread and wins over one passed
  // in.
  const { t } = useTranslation();
  return (
    <Field label={label} required={required} error={error} fieldRef={fieldRef}>
      <DenseInput
        {...input}
        accessibilityLabel={t(label)}
        placeholder={t(placeholder)}
        isInvalid={Boolean(error)}
      />
    </Field>
  );
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  field: { gap: 6 },
  input: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.disabled,
    fontFamily: fonts.regular.fontFamily,
    fontSize: 14,
    color: colors.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: colors.primary },
  invalid: { borderColor: colors.danger },
  readOnly: { color: colors.muted_text, backgroundColor: colors.paleWhite },
}));
