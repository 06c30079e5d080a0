import { memo, type Ref } from 'react';
import { StyleSheet, Text, type TextInstance, type TextProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { LanguageCodes } from '@/i18n/languages';
import { forCapitals } from '@/i18n/letterCase';
import type { ColorRole } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { hasSameContent } from './hasSameContent';
import { shownText, type TextFlags } from './shownText';

export interface TypographyProps extends TextProps, TextFlags {
  semiBold?: boolean;
  /** Wins over `semiBold`. */
  bold?: boolean;
  size?: number;
  color?: ColorRole;
  ref?: Ref<TextInstance>;
}

/**
 * The app's text. Only a single text is translated and cased: "Total: " beside a number is shown as it is.
 * Draws again only for other content or another language.
 */
export const Typography = memo(function Typography({
  children,
  translate,
  translatable,
  lowerBeforeTranslate,
  capitalize,
  startCase,
  toTitleCase,
  toUpper,
  hiddenText,
  semiBold,
  bold,
  size,
  color,
  style,
  ...textProps
}: TypographyProps) {
  const { t, language } = useTranslation();
  const { colors, fonts } = useAppTheme();
  const flags = {
    translate,
    translatable,
    lowerBeforeTranslate,
    capitalize,
    startCase,
    toTitleCase,
    toUpper,
    hiddenText,
  };
  const { fontFamily } = fonts[bold ? 'bold' : semiBold ? 'medium' : 'regular'];
  const content = typeof children === 'string' && children ? shownText(children, flags, t) : children;
  const needsOwnCapitals =
    language === LanguageCodes.TR && StyleSheet.flatten(style)?.textTransform === 'uppercase';

  return (
    <Text
      allowFontScaling={false}
      {...textProps}
      style={[{ fontFamily }, size ? { fontSize: size } : null, color && { color: colors[color] }, style]}
    >
      {needsOwnCapitals && typeof content === 'string' ? forCapitals(content) : content}
    </Text>
  );
}, hasSameContent);
