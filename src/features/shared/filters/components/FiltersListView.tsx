/*
 * Shows a search field above the options of one kind of filter and writes choices to the tentative
 * filters. The hook owns the text and the loading; this view maps its states to a failure line, a
 * list, an empty message or a spinner. A press turns into changed keys through getChoice, and the
 * store then feeds the new selection back to the rows.
 */
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { NoOptions } from '@/ui/controls/NoOptions';
import { SearchField } from '@/ui/controls/SearchField';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { startCase } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getChoice, isChosen } from '../catalogue/choices';
import { useFilterOptions } from '../hooks/useFilterOptions';
import { setTentativeFilterValue } from '../state/tentativeFilters';
import type { FilterDefinition, FilterOption } from '../types';
import { FilterOptionRow } from './FilterOptionRow';

/** The search box and the options of one kind of filter. */
export function FiltersListView({ entry }: { entry: FilterDefinition }) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const filters = useStateAtPath('tentativeFilters.filters') ?? {};
  const { options, isLoading, hasLoaded, hasFailed, text, search, searchAgain } = useFilterOptions(entry);

  // One choice may change several keys, each sent in a dispatch of its own. getChoice runs once,
  // before the first of them, so it works from the filters as they were when the row was drawn.
  const choose = (option: FilterOption) => {
    for (const [key, value] of Object.entries(getChoice(option, entry, filters))) {
      dispatch(setTentativeFilterValue({ key, value }));
    }
  };

  // The list is keyed by the number of options. A search that narrows 40 options to 3 mounts it
  // anew at the top, while a reload that brings the same number keeps its scroll position.
  return (
    <View style={styles.fill}>
      <SearchField
        value={text}
        onChangeText={search}
        placeholder={`${startCase(t((entry.searchPlaceholder ?? 'search').toLowerCase()))}...`}
        style={styles.search}
      />
      <View style={styles.fill}>
        {/* The options are still those of the search before. */}
        {hasFailed && !isLoading && options.length > 0 && <FailureLine onTryAgain={searchAgain} />}
        {/* It stays under the spinner: choosing a zone loads the zones again, and must not scroll them away. */}
        <FlatList
          key={options.length}
          data={options}
          extraData={filters}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={20}
          aria-hidden={isLoading}
          renderItem={({ item }) => (
            <FilterOptionRow
              label={item.label}
              isMulti={entry.isMulti ?? false}
              selected={isChosen(item, entry, filters)}
              onPress={() => choose(item)}
            />
          )}
          ListEmptyComponent={
            hasFailed || hasLoaded ? (
              <NoOptions onTryAgain={hasFailed ? searchAgain : undefined} />
            ) : undefined
          }
        />
        {isLoading && (
          <ActivityIndicator
            color={colors.primary}
            style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { marginHorizontal: 10, marginVertical: 8 },
});
