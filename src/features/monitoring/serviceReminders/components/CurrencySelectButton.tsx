import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { CURRENCY_CODES, type CurrencyCode, currencyWithCode } from '../currencies';

interface CurrencySelectButtonProps {
  currentCurrency: CurrencyCode;
  setCurrentCurrency: (code: CurrencyCode) => void;
  btnStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Of the window: this much fits above the button or below it, wherever it stands. */
const MENU_HEIGHT = 0.42;

export function CurrencySelectButton({
  currentCurrency,
  setCurrentCurrency,
  btnStyle,
  labelStyle,
}: CurrencySelectButtonProps) {
  const { colors } = useAppTheme();
  const { height } = useWindowDimensions();
  const label = currencyWithCode[currentCurrency];
  const button = (
    <View style={[styles.button, btnStyle]}>
      <Typography size={15} color="primary" numberOfLines={2} style={[styles.label, labelStyle]}>
        {label}
      </Typography>
      <MaterialCommunityIcons name="menu-down" size={20} color={colors.primary} />
    </View>
  );
  return (
    <Popover label={label} anchor={button} color={colors.background}>
      {(close) => (
        <ScrollView
          role="menu"
          keyboardShouldPersistTaps="handled"
          style={{ maxHeight: height * MENU_HEIGHT }}
        >
          {CURRENCY_CODES.map((code) => (
            <MenuItem
              key={code}
              title={currencyWithCode[code]}
              translate={false}
              focused={code === currentCurrency}
              onPress={() => {
                setCurrentCurrency(code);
                close();
              }}
            />
          ))}
        </ScrollView>
      )}
    </Popover>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', maxWidth: 170, paddingLeft: 14, paddingRight: 6 },
  label: { flexShrink: 1 },
});
