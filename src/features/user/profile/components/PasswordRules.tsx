/*
 * Lists the rules for a new password and shows by icon and colour which of them the given text
 * keeps. validatePassword gives one verdict per rule, and RULES supplies the order and the texts.
 * Nothing is stored, so the marks follow the password on each render.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { type PasswordRule, validatePassword } from '../validatePassword';

/**
 * The rows appear on the page in this order, and each text is a translation key. The compiler
 * doesn't ask for a row per PasswordRule, so a new rule stays invisible until it is added here.
 */
const RULES: { rule: PasswordRule; text: string }[] = [
  { rule: 'length', text: 'character_lengths_required' },
  { rule: 'upper', text: 'at least 1 uppercase letter' },
  { rule: 'lower', text: 'at least 1 lowercase letter' },
  { rule: 'special', text: 'at_least_special_character_error' },
  { rule: 'digit', text: 'at least 1 digit (0-9)' },
];

/** What a new password must have, each rule marked as kept or not. */
export function PasswordRules({ password }: { password: string }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // The icon, its colour and the colour of the text all read the same verdict, so they can't
  // contradict each other.
  const isKept = validatePassword(password);
  return (
    <View style={styles.panel}>
      <Typography translate semiBold size={15}>
        Password must have:
      </Typography>
      {RULES.map(({ rule, text }) => (
        <View key={rule} style={styles.rule}>
          <MaterialCommunityIcons
            name={isKept[rule] ? 'check-circle' : 'close-circle'}
            size={18}
            color={isKept[rule] ? colors.verifiedTick : colors.danger}
          />
          <Typography
            translate
            size={14}
            color={isKept[rule] ? 'verifiedTick' : 'danger'}
            style={styles.text}
          >
            {text}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The flex on the text makes a long rule wrap beside its icon.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  panel: { gap: 6, marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: colors.lighestGrey },
  rule: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, lineHeight: 18 },
}));
