/*
 * Runs a search in a modal that fills the screen, opened by an anchor or by the caller through a
 * ref. useListSearch owns the text, the results and the loading flags; this component adds the
 * opening, the focus and the closing. Typed text goes to the hook, its results become rows, and a
 * chosen row tells the caller first and then ends the search. Which callbacks run depends on how
 * the search is closed.
 */
import { type ComponentType, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { IconButton, TouchableRipple } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { BareInput } from '@/ui/controls/BareInput';
import { CustomModal } from '@/ui/controls/CustomModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { type SearchSettings, useListSearch } from '../hooks/useListSearch';
import type { FilterName, OptionsByFilter } from '../types';
import { SearchPlaceholder } from './SearchPlaceholder';

/** A phone brings up its keyboard only for a field whose window already stands. */
const FOCUS_DELAY = 100;

export interface ListSearchHandle {
  /** These two only show and hide: text and results stay, and nobody is called. */
  openSearchModal: () => void;
  closeSearchModal: () => void;
  /** The same as typing the text. */
  onChangeTextHandler: (text?: string) => void;
}

/**
 * What a custom row receives. It has to call onSelectItem itself, since setSearchFilter only ends
 * the search and doesn't pass the choice on.
 */
export interface ListSearchItemProps<Name extends FilterName> {
  result: OptionsByFilter[Name];
  searchText: string;
  onSelectItem?: (result: OptionsByFilter[Name]) => void;
  /** Ends the search, once the row has dealt with the choice. */
  setSearchFilter: (result: OptionsByFilter[Name]) => void;
}

interface ListSearchProps<Name extends FilterName> extends SearchSettings<Name> {
  /** What opens the search; a magnifier when absent. */
  AnchorElement?: ComponentType<{ onPress: () => void }>;
  ListItemComponent?: ComponentType<ListSearchItemProps<Name>>;
  /** In place of the usual words for a text that nothing matches. */
  ListEmptyComponent?: ComponentType;
  searchPlaceholder?: string;
  /**
   * Spread last onto the input, so these win over the props set here. An onChangeText among them
   * would take the place of the one that searches.
   */
  textInputProps?: TextInputProps;
  onSelectItem?: (result: OptionsByFilter[Name]) => void;
  /** In spite of its name: after a choice, just before the search closes. */
  onOpenModal?: () => void;
  /** Whenever the person closes the search, by a choice too. */
  onPressBack?: () => void;
  ref?: Ref<ListSearchHandle>;
}

/** Lets a person find one option of a kind of filter by typing, on a screen of its own. */
export function ListSearch<Name extends FilterName>({
  AnchorElement,
  ListItemComponent,
  ListEmptyComponent,
  searchPlaceholder,
  textInputProps,
  onSelectItem,
  onOpenModal,
  onPressBack,
  ref,
  ...settings
}: ListSearchProps<Name>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const input = useRef<TextInputInstance>(null);
  // Undefined means closed. The opener is kept because only the anchor brings up the keyboard; a
  // caller who opens the search decides about the focus.
  const [openedBy, setOpenedBy] = useState<'anchor' | 'caller'>();
  const { text, results, isLoading, hasLoaded, hasFailed, changeText, clearText, clearResults } =
    useListSearch(settings);

  // Without a list of dependencies the handle is made anew on each render, so it carries the
  // latest changeText.
  useImperativeHandle(ref, () => ({
    openSearchModal: () => setOpenedBy('caller'),
    closeSearchModal: () => setOpenedBy(undefined),
    onChangeTextHandler: changeText,
  }));

  // Closing within the 100 milliseconds, or unmounting, cancels the timer, so a field that has
  // gone isn't given the focus.
  useEffect(() => {
    if (openedBy !== 'anchor') return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [openedBy]);

  // Results are dropped before the modal shows, so those of an earlier search don't flash up.
  // Opening through the ref skips this and keeps them.
  const open = () => {
    clearResults();
    setOpenedBy('anchor');
  };
  // Serves the arrow, the backdrop and the system's back button, and also the end of a choice. The
  // caller is told before the text is cleared and the modal hides.
  const close = () => {
    onPressBack?.();
    clearText();
    setOpenedBy(undefined);
  };
  // Handed to the rows as setSearchFilter; it ignores the result it gets. For the default row the
  // order is onSelectItem, onOpenModal, onPressBack, and then the modal hides.
  const finish = () => {
    onOpenModal?.();
    close();
  };

  const Anchor = AnchorElement ?? Magnifier;
  const Row = ListItemComponent ?? ResultRow;
  const { searchFilter } = settings;
  // The name of the filter serves as the word, except for one: "places" gives "Search places", but
  // "alertTypes" gives "Search alerts". An empty searchPlaceholder falls back to this too.
  const placeholder =
    searchPlaceholder || `Search ${searchFilter === 'alertTypes' ? 'alerts' : searchFilter}`;

  // While loading, the placeholder replaces the whole list. After that a failure with older
  // results puts a retry line above them, and a failure without results fills the empty list with
  // a retry of its own. Both retries send the current text through changeText again.
  return (
    <>
      <Anchor onPress={open} />
      <CustomModal
        isVisible={openedBy !== undefined}
        animation="fade"
        onBackdropPress={close}
        onBackButtonPress={close}
        style={styles.modal}
      >
        <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
          <View style={styles.frame}>
            <BarButton icon="arrow-left" label={t('back')} onPress={close} />
            <BareInput
              ref={input}
              value={text}
              onChangeText={changeText}
              placeholder={placeholder}
              placeholderTextColor={colors.placeholder}
              accessibilityLabel={placeholder}
              autoCorrect={false}
              style={styles.input}
              {...textInputProps}
            />
          </View>
          {isLoading ? (
            <SearchPlaceholder />
          ) : (
            <FlatList
              // After a failure these are still the results of the search before.
              ListHeaderComponent={
                hasFailed && results.length > 0 ? (
                  <FailureLine onTryAgain={() => changeText(text)} />
                ) : undefined
              }
              data={results}
              keyExtractor={({ id }) => `list-search-${id}`}
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.results}
              ListEmptyComponent={
                hasFailed ? (
                  <EmptyStateInfographic hasFailed onTryAgain={() => changeText(text)} />
                ) : (
                  (ListEmptyComponent ?? (hasLoaded && text ? NoMatch : undefined))
                )
              }
              renderItem={({ item }) => (
                <Row result={item} searchText={text} onSelectItem={onSelectItem} setSearchFilter={finish} />
              )}
            />
          )}
        </View>
      </CustomModal>
    </>
  );
}

/**
 * Used only after a load has finished and while there is text, so a newly opened search stays
 * blank instead of reporting that nothing was found.
 */
const NoMatch = () => (
  <EmptyStateInfographic type="search" title="No results found" subtitle="Try searching again" />
);

/**
 * The default anchor. A replacement gets the same single prop and must call onPress to open the
 * search.
 */
function Magnifier({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <IconButton
      icon="magnify"
      iconColor={colors.primary}
      accessibilityLabel={t('search')}
      onPress={onPress}
    />
  );
}

function ResultRow<Name extends FilterName>({
  result,
  onSelectItem,
  setSearchFilter,
}: ListSearchItemProps<Name>) {
  const styles = useStyles();
  // The choice is passed on before the search ends, so the caller knows the result by the time the
  // closing callbacks run.
  const choose = () => {
    onSelectItem?.(result);
    setSearchFilter(result);
  };
  return (
    <TouchableRipple accessibilityRole="button" onPress={choose} style={styles.row}>
      <Typography semiBold size={18}>
        {result.label}
      </Typography>
    </TouchableRipple>
  );
}

/**
 * With flexGrow the content fills at least the height of the list, which gives an empty state the
 * whole area to lay itself out in.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  modal: { margin: 0 },
  page: { flex: 1, backgroundColor: colors.white },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 12,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: colors.border,
  },
  input: { height: 48 },
  results: { flexGrow: 1 },
  row: {
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
}));
