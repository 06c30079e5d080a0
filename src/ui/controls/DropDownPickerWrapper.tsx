/*
 * Shows the label of the current entry, or the placeholder, in a box that opens a list below it.
 * Only whether the list is open is kept here; the choice belongs to the owner. Picking an entry
 * closes the list and reports the value, and the box shows the new label once the owner passes it
 * back.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { Keyboard, Pressable, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Height of the box and of each entry. The list's offset builds on it: 40 + 5 leaves a gap of 5
 * below a box whose height `style` doesn't change.
 */
const ROW_HEIGHT = 40;

/**
 * Each value also serves as its entry's React key, so no two entries may share one.
 */
interface Props<Value> {
  /** Labels and the placeholder are shown as given. */
  items: readonly { value: Value; label: string }[];
  /**
   * The placeholder shows for null, for undefined and for a value that no entry has.
   */
  value?: Value | null;
  placeholder: string;
  onChange: (value: Value) => void;
  /** Of the closed box, and of the list. */
  style?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
}

/** Picks one of a few entries from a list that opens over what follows; whatever holds it needs a `zIndex` for that. */
export function DropDownPickerWrapper<Value extends string>({
  items,
  value,
  placeholder,
  onChange,
  style,
  listStyle,
}: Props<Value>) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const chosen = items.find((item) => item.value === value);

  const toggle = () => {
    Keyboard.dismiss();
    setOpen(!isOpen);
  };
  // Picking the entry that is already chosen reports it again.
  const choose = (picked: Value) => {
    setOpen(false);
    onChange(picked);
  };

  return (
    <View>
      <Pressable
        role="combobox"
        aria-label={chosen?.label ?? placeholder}
        aria-expanded={isOpen}
        style={[styles.row, styles.box, isOpen && styles.openBox, style]}
        onPress={toggle}
      >
        <Typography size={15} color={chosen ? 'text' : 'muted_text'} numberOfLines={1} style={styles.label}>
          {chosen?.label ?? placeholder}
        </Typography>
        <MaterialCommunityIcons name={isOpen ? 'menu-up' : 'menu-down'} size={25} color={colors.muted_text} />
      </Pressable>
      {isOpen && (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={[styles.list, listStyle]}>
          {items.map((item) => (
            <Pressable
              key={item.value}
              role="option"
              aria-selected={item === chosen}
              style={[styles.row, item === chosen && styles.chosen]}
              onPress={() => choose(item.value)}
            >
              <Typography size={15} numberOfLines={1}>
                {item.label}
              </Typography>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The open box trades padding for border, 11 + 2 against 12 + 1, so its text doesn't shift
 * sideways when the border thickens.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 12 },
  box: { borderWidth: 1, borderRadius: 5, borderColor: colors.border },
  openBox: { paddingHorizontal: 11, borderWidth: 2, borderColor: colors.primary },
  label: { flex: 1 },
  list: {
    position: 'absolute',
    top: ROW_HEIGHT + 5,
    left: 0,
    right: 0,
    maxHeight: 280,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  chosen: { backgroundColor: hexToRgbA(colors.primary, 0.1) },
}));
