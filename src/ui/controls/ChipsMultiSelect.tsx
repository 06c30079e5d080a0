/*
 * Lets the user pick several items: a closed field shows a summary, and a press opens a sheet with
 * the chosen items as chips, an optional search field and the list of options. The choice is held
 * here as whole items, apart from `items`, so it doesn't shrink when a search replaces the list.
 * Tapping a row and closing a chip go through the same toggle, which stores the new choice and
 * reports it at once; the apply button only closes the sheet. Search text goes to the owner, who
 * answers with new `items`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentType, useState } from 'react';
import { ActivityIndicator, FlatList, ScrollView, TouchableOpacity, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { Button } from './Button';
import { CustomModal } from './CustomModal';
import { NoOptions } from './NoOptions';
import { SearchField } from './SearchField';
import type { SelectItem } from './SelectSheet';
import { shielding } from './secondTap';

/**
 * Generic so that `onChangeItem` hands the owner its own item type back, not a bare `SelectItem`.
 */
interface Props<Item extends SelectItem> {
  items: readonly Item[];
  /** Becomes the choice whenever it changes; a change to an empty list leaves the choice. */
  value?: readonly Item[];
  /**
   * Gets the whole new choice after each toggle, not just the item that changed. A choice that
   * comes in through `value` isn't reported.
   */
  onChangeItem?: (chosen: Item[]) => void;
  /**
   * While true, a spinner stands in for both the list and the failure line; the chips stay in
   * view.
   */
  loading?: boolean;
  /** Given after a failed search only, whose items are those of the one before. */
  onTryAgain?: () => void;
  disabled?: boolean;
  /** With `disabled`, the field sums up all items instead of the chosen ones. */
  AllSelected?: boolean;
  /**
   * Also names the field to screen readers, even while a summary is shown.
   */
  placeholder: string;
  searchable?: boolean;
  searchablePlaceholder?: string;
  /** The owner searches and passes the found items. Closing the sheet searches for "". */
  onSearch?: (text: string) => void;
  /** Draws a chosen item in the sheet. */
  Chip: ComponentType<{ label: string; translatable?: boolean; onClose: () => void }>;
}

/**
 * Names the first item and counts the others: three items that start with "Hub A" give "Hub A +
 * 2", a single one gives "Hub A". Only a disabled field can get as far as "not found", since an
 * enabled one without a choice shows its placeholder.
 */
function summarise([first, ...others]: readonly SelectItem[]): string {
  if (!first) return 'not found';
  return others.length > 0 ? `${first.label} + ${others.length}` : first.label;
}

/** A field that sums up several chosen items, and a sheet to choose them. The choice outlives searches. */
export function ChipsMultiSelect<Item extends SelectItem>({
  items,
  value,
  onChangeItem,
  loading = false,
  onTryAgain,
  disabled = false,
  AllSelected = false,
  placeholder,
  searchable = false,
  searchablePlaceholder,
  onSearch,
  Chip,
}: Props<Item>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  // `value` only seeds the choice. Toggles change this state directly, so the sheet also works for
  // an owner who never passes a `value`.
  const [chosen, setChosen] = useState(value ?? []);
  const [lastValue, setLastValue] = useState(value);
  // Compared by identity, and during the render, so that the old choice isn't drawn first.
  // `lastValue` has to be stored as well, or the condition would hold again on the next pass and
  // React would stop with too many re-renders. An owner who passes a new, non-empty array on each
  // render resets the choice each time.
  if (value !== lastValue) {
    setLastValue(value);
    if (value?.length) setChosen(value);
  }

  // Compares ids, because a new search may bring the same item as another object.
  const isChosen = (item: Item) => chosen.some(({ id }) => id === item.id);
  const toggle = (item: Item) => {
    // An added item goes to the end, so the chips stand in the order of choosing and the earliest
    // one left gives the summary its name.
    const next = isChosen(item) ? chosen.filter(({ id }) => id !== item.id) : [...chosen, item];
    setChosen(next);
    onChangeItem?.(next);
  };
  // Every change of the text reaches the owner at once; nothing here delays or merges searches.
  const search = (text: string) => {
    setSearchText(text);
    onSearch?.(text);
  };
  // The backdrop, the back button and the apply button all end here. None of them takes a toggle
  // back, as each was reported when it happened.
  const close = () => {
    setOpen(false);
    search('');
  };

  // This is `false` for an enabled field without a choice, and the placeholder then takes its
  // place. The summary is put in lower case before it is looked up as a translation key.
  const summary =
    (disabled || chosen.length > 0) &&
    withOneCapital(t(summarise(disabled && AllSelected ? items : chosen).toLowerCase()));
  // One role name for text and chevron: `Typography` takes the name itself, the icon needs the
  // colour behind it.
  const textColor = disabled ? 'lightgrey' : 'muted_text';

  return (
    <>
      <TouchableOpacity
        role="combobox"
        aria-label={placeholder}
        aria-expanded={isOpen}
        disabled={disabled}
        hitSlop={2}
        onPress={() => setOpen(true)}
        style={[styles.field, disabled && styles.lockedField]}
      >
        <Typography size={14} color={textColor} numberOfLines={1} style={styles.texts}>
          {summary || placeholder}
        </Typography>
        <Ionicons name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={colors[textColor]} />
      </TouchableOpacity>

      <CustomModal
        isVisible={isOpen}
        animation="slide"
        backdropOpacity={0.3}
        onBackdropPress={close}
        onBackButtonPress={close}
      >
        <SafeAreaView edges={['bottom']} style={styles.sheet}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.chips}
            contentContainerStyle={styles.chipRow}
          >
            {chosen.map((item) => (
              <Chip key={item.id} translatable label={item.label} onClose={shielding(() => toggle(item))} />
            ))}
            {chosen.length === 0 && (
              <Typography translate color="muted_text">
                selected items will appear here
              </Typography>
            )}
          </ScrollView>
          {searchable && (
            <SearchField value={searchText} onChangeText={search} placeholder={searchablePlaceholder} />
          )}
          <Divider />
          <View style={styles.list}>
            {!loading && onTryAgain && items.length > 0 && <FailureLine onTryAgain={onTryAgain} />}
            {loading ? (
              <ActivityIndicator size="small" color={colors.primary} style={styles.notice} />
            ) : (
              <FlatList
                data={items}
                extraData={chosen}
                keyExtractor={({ id }) => id}
                keyboardDismissMode="on-drag"
                keyboardShouldPersistTaps="handled"
                renderItem={({ item }) => (
                  <OptionRow item={item} isChosen={isChosen(item)} onPress={() => toggle(item)} />
                )}
                ListEmptyComponent={<NoOptions onTryAgain={onTryAgain} />}
              />
            )}
          </View>
          <Button mode="contained" contentStyle={styles.apply} onPress={close}>
            {t('apply')}
          </Button>
        </SafeAreaView>
      </CustomModal>
    </>
  );
}

/**
 * Holds no state of its own: the tick changes once the parent renders it with a new `isChosen`.
 */
function OptionRow({
  item,
  isChosen,
  onPress,
}: {
  item: SelectItem;
  isChosen: boolean;
  onPress: () => void;
}) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const color = isChosen ? 'primary' : 'muted_text';
  return (
    <TouchableOpacity role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <MaterialCommunityIcons
        name={isChosen ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={24}
        color={colors[color]}
      />
      <View style={styles.texts}>
        <Typography semiBold size={16} color={color}>
          {item.label}
        </Typography>
        {item.subtitle ? (
          <Typography size={12} color="muted_text">
            {item.subtitle}
          </Typography>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The list is 350 high but may shrink, which lets the sheet keep within its 92% on a low screen.
 * The strip of chips must not shrink or grow, so its height is the same with and without a choice.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.border,
    backgroundColor: colors.lighestGrey,
  },
  lockedField: { backgroundColor: colors.white },
  texts: { flex: 1 },
  sheet: {
    maxHeight: '92%',
    gap: 10,
    padding: 15,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.background,
  },
  chips: { height: 40, flexGrow: 0, flexShrink: 0 },
  chipRow: { alignItems: 'center', gap: 8 },
  list: { height: 350, flexShrink: 1 },
  notice: { marginTop: 30, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 4 },
  apply: { height: 44 },
}));
