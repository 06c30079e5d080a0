import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Ref, useState } from 'react';
import { Pressable, type TextInputInstance, type TextInputProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BareInput } from './BareInput';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

interface Props extends FieldFrameProps, Omit<TextInputProps, 'editable' | 'secureTextEntry' | 'style'> {
  disabled?: boolean;
  /** Masks the text and lets an eye at the end show it. */
  isSecret?: boolean;
  /** Puts a button at the end that empties the field, while there is something to empty. */
  onClear?: () => void;
  ref?: Ref<TextInputInstance>;
}

/** A single line to type in, or five with `multiline`. */
export function TextField({
  label,
  error,
  isInvalid,
  start,
  end,
  hint,
  disabled = false,
  isSecret = false,
  onClear,
  onFocus,
  onBlur,
  ...input
}: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const [isFocused, setFocused] = useState(false);
  const [isMasked, setMasked] = useState(true);

  return (
    <FieldFrame
      label={label}
      error={error}
      isInvalid={isInvalid}
      start={start}
      hint={hint}
      isTall={input.multiline}
      look={disabled ? 'disabled' : isFocused ? 'focused' : 'plain'}
      end={
        <>
          {end}
          {onClear && input.value ? (
            <FieldButton icon="close-circle" label={t('clear')} onPress={onClear} />
          ) : null}
          {isSecret && (
            <FieldButton
              icon={isMasked ? 'eye' : 'eye-off'}
              label={t(isMasked ? 'Show password' : 'Hide password')}
              onPress={() => setMasked(!isMasked)}
            />
          )}
        </>
      }
    >
      <BareInput
        accessibilityLabel={label ?? input.placeholder}
        placeholderTextColor={colors.muted_text}
        aria-invalid={isInvalid}
        textAlignVertical={input.multiline ? 'top' : undefined}
        autoCorrect={false}
        autoCapitalize="none"
        {...input}
        editable={!disabled}
        secureTextEntry={isSecret && isMasked}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
    </FieldFrame>
  );
}

interface FieldButtonProps {
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  label: string;
  onPress: () => void;
}

/** A button in the row of a field. */
export function FieldButton({ icon, label, onPress }: FieldButtonProps) {
  const { colors } = useAppTheme();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} hitSlop={10} onPress={onPress}>
      <MaterialCommunityIcons name={icon} size={22} color={colors.darkGrey} />
    </Pressable>
  );
}
