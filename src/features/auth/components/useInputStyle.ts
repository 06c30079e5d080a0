/*
 * Styles a bare text input to fill its row, without an outline, as FormField draws the border.
 */
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export const useInputStyle = makeThemedStyles(({ colors, fonts }) => ({
  input: {
    flex: 1,
    height: '100%',
    fontFamily: fonts.regular.fontFamily,
    fontSize: 16,
    color: colors.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
