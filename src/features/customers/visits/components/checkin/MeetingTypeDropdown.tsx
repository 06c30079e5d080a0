/*
 * Lets the user pick a kind of visit from a list that unfolds under the current choice. The value
 * belongs to the caller, and only the open state is kept here. A press on the top row flips that
 * state, while choose hands the type up and folds the list.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { Icon } from 'react-native-paper';
import type { VisitType } from '@/features/customers/visits/types';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Listed on screen in this order. The type goes to the caller and is also the React key, so it
 * must be unique; the label is only for display.
 */
const KINDS: readonly { label: string; type: VisitType }[] = [
  { label: 'General Meeting', type: 'visit' },
  { label: 'Platform Training', type: 'pt' },
  { label: 'Driver Training', type: 'dt' },
];

interface Props {
  value: VisitType | undefined;
  setValue: (type: VisitType) => void;
}

/** Unfolds in place: the app's other pickers open a sheet, which would lie under the dialog. */
export function MeetingTypeDropdown({ value, setValue }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  // A value of 'pt' gives 'Platform Training'. Without a value, or with one that has no row here,
  // it is undefined, and the muted prompt stands in.
  const chosen = KINDS.find(({ type }) => type === value)?.label;

  // Picking the type that is already chosen folds the list too, so there is a way out without a
  // change.
  const choose = (type: VisitType) => {
    setValue(type);
    setOpen(false);
  };

  return (
    <View style={[styles.frame, isOpen && styles.open]}>
      <Pressable
        role="combobox"
        aria-label={t('Type of Visit')}
        aria-valuetext={chosen}
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => setOpen(!isOpen)}
      >
        <Typography size={15} color={chosen ? 'text' : 'muted_text'}>
          {chosen ?? 'Select a type'}
        </Typography>
        <Icon source={isOpen ? 'menu-up' : 'menu-down'} size={25} color={colors.text_muted} />
      </Pressable>
      {isOpen &&
        KINDS.map(({ label, type }) => (
          <Pressable
            key={type}
            role="option"
            aria-selected={type === value}
            style={[styles.row, type === value && styles.chosen]}
            onPress={() => choose(type)}
          >
            <Typography size={15}>{label}</Typography>
          </Pressable>
        ))}
    </View>
  );
}

/**
 * The hidden overflow clips the tint of a chosen row to the frame's rounded corners.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  frame: {
    overflow: 'hidden',
    borderWidth: 0.7,
    borderRadius: 5,
    borderColor: hexToRgbA(colors.muted_text, 0.5),
  },
  open: { borderWidth: 2, borderColor: colors.primary },
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 12,
    paddingRight: 4,
  },
  chosen: { backgroundColor: hexToRgbA(colors.primary, 0.1) },
}));
