import type { ReactNode } from 'react';
import { ActivityIndicator, FlatList, TouchableOpacity, View } from 'react-native';
import { Divider } from 'react-native-paper';
import { holdStill } from '@/platform/desktop';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ClosableTitle } from './ClosableTitle';
import { NoOptions } from './NoOptions';
import { SearchField } from './SearchField';

/** A row; callers add fields of their own. */
export interface SelectItem {
  id: string;
  label: string;
  subtitle?: string;
  LeftComponent?: ReactNode;
}

interface SelectSheetProps<Item extends SelectItem> {
  items: readonly Item[];
  /** How much of the sheet can be seen; the list gives way. */
  maxHeight: number;
  title?: string;
  /** No search bar without it. */
  search?: string;
  searchPlaceholder?: string;
  loading: boolean;
  /** Given after a failed search only, whose items are those of the one before. */
  onTryAgain?: () => void;
  onSearch: (text: string) => void;
  onSelect: (item: Item) => void;
  onClose: () => void;
}

export function SelectSheet<Item extends SelectItem>({
  items,
  maxHeight,
  title,
  search,
  searchPlaceholder,
  loading,
  onTryAgain,
  onSearch,
  onSelect,
  onClose,
}: SelectSheetProps<Item>) {
  const { colors } = useAppTheme();
  const styles = useStyles();

  return (
    <View ref={holdStill} style={[styles.sheet, { maxHeight }]}>
      {title ? <ClosableTitle title={title} onClose={onClose} style={styles.title} /> : null}
      {search !== undefined && (
        <SearchField
          value={search}
          onChangeText={onSearch}
          placeholder={searchPlaceholder}
          style={styles.search}
        />
      )}
      {loading ? (
        <ActivityIndicator size="small" color={colors.primary} style={styles.loading} />
      ) : (
        <View style={styles.list}>
          {onTryAgain && items.length > 0 && <FailureLine onTryAgain={onTryAgain} />}
          <FlatList
            data={items}
            keyExtractor={({ id }) => id}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => <SelectRow item={item} onPress={() => onSelect(item)} />}
            ListFooterComponent={<View style={styles.footer} />}
            ListEmptyComponent={<NoOptions onTryAgain={onTryAgain} />}
          />
        </View>
      )}
    </View>
  );
}

function SelectRow({ item, onPress }: { item: SelectItem; onPress: () => void }) {
  const styles = useStyles();
  return (
    <>
      <TouchableOpacity accessibilityRole="menuitem" onPress={onPress} style={styles.row}>
        {item.LeftComponent}
        <View style={styles.rowTexts}>
          <Typography style={styles.label}>{item.label}</Typography>
          {item.subtitle ? <Typography style={styles.subtitle}>{item.subtitle}</Typography> : null}
        </View>
      </TouchableOpacity>
      <Divider />
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: { paddingHorizontal: 15, paddingTop: 20 },
  title: { marginTop: -8, marginRight: -8, marginBottom: 4, marginLeft: 8 },
  search: { marginBottom: 8 },
  loading: { padding: 50 },
  list: { height: 384, flexShrink: 1 },
  footer: { height: 40 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rowTexts: { flex: 1, padding: 10, marginVertical: 5 },
  label: { fontSize: 18, lineHeight: 28 },
  subtitle: { fontSize: 12, color: colors.muted_text },
}));
