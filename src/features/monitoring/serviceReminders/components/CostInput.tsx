import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { CurrencyCode } from '../currencies';
import { CurrencySelectButton } from './CurrencySelectButton';

interface CostInputProps {
  cost: string;
  setCost: (text: string) => void;
  currency: CurrencyCode;
  setCurrency: (code: CurrencyCode) => void;
}

/** The currency and the amount, joined in one outline. */
export function CostInput({ cost, setCost, currency, setCurrency }: CostInputProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isFocused, setFocused] = useState(false);
  const outline = isFocused ? styles.focused : styles.plain;
  return (
    <View style={styles.row}>
      <CurrencySelectButton
        currentCurrency={currency}
        setCurrentCurrency={setCurrency}
        btnStyle={[outline, styles.currency]}
      />
      <TextInput
        accessibilityLabel={t('Service Cost')}
        placeholder={t('Enter cost')}
        placeholderTextColor={colors.muted_text}
        keyboardType="number-pad"
        value={cost}
        onChangeText={setCost}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[outline, styles.amount]}
      />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  row: { flexDirection: 'row' },
  plain: { borderWidth: 1, borderColor: colors.lightgrey },
  focused: { borderWidth: 2, borderColor: colors.primary },
  currency: { height: 52, borderRightWidth: 0, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  amount: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 14,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    fontFamily: fonts.regular.fontFamily,
    fontSize: 16,
    color: colors.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
