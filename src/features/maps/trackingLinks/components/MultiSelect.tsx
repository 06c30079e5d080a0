import { ActivityIndicator, ScrollView, View } from 'react-native';
import { Chip } from 'react-native-paper';
import { CheckBox } from '@/ui/controls/CheckBox';
import { SearchField } from '@/ui/controls/SearchField';
import { shielding } from '@/ui/controls/secondTap';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { Entry } from '../entries';

interface Props {
  label: string;
  searchBoxPlaceholder: string;
  searchText: string;
  data: readonly Entry[];
  selectedItemList: readonly Entry[];
  /** The vehicle whose map this is. */
  highlightedId?: string;
  loading: boolean;
  /** Given after a failed search only. */
  onTryAgain?: () => void;
  /** Both for choosing and for dropping. */
  onSelectItem: (entry: Entry) => void;
  onSearchItem: (text: string) => void;
}

/** A searchable list of vehicles to tick, with the ticked ones as chips under it. */
export function MultiSelect({
  label,
  searchBoxPlaceholder,
  searchText,
  data,
  selectedItemList,
  highlightedId,
  loading,
  onTryAgain,
  onSelectItem,
  onSearchItem,
}: Props) {
  const { colors } = useAppTheme();
  const styles = useStyles();

  return (
    <>
      <Typography semiBold>{label}</Typography>
      <SearchField value={searchText} onChangeText={onSearchItem} placeholder={searchBoxPlaceholder} />
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
        {loading && <ActivityIndicator color={colors.primary} style={styles.head} />}
        {onTryAgain && <FailureLine onTryAgain={onTryAgain} />}
        {!loading && !onTryAgain && data.length === 0 && (
          <Typography translatable capitalize color="muted_text" style={styles.head}>
            no vehicle found
          </Typography>
        )}
        {data.map((entry) => (
          <View key={entry.id} style={styles.row}>
            <CheckBox
              value={selectedItemList.some(({ id }) => id === entry.id)}
              accessibilityLabel={entry.tag}
              onValueChange={() => onSelectItem(entry)}
            />
            <Typography
              size={15}
              color={entry.id === highlightedId ? 'primary' : 'text'}
              suppressHighlighting
              aria-hidden
              style={styles.plate}
              onPress={() => onSelectItem(entry)}
            >
              {entry.tag}
            </Typography>
          </View>
        ))}
      </ScrollView>
      <View style={styles.chips}>
        {selectedItemList.map((entry) => (
          <Chip
            key={entry.id}
            mode="outlined"
            closeIconAccessibilityLabel={`Remove ${entry.tag}`}
            onClose={shielding(() => onSelectItem(entry))}
          >
            <Typography>{entry.tag}</Typography>
          </Chip>
        ))}
      </View>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  list: { flexGrow: 0, height: 200, borderWidth: 1, borderRadius: 10, borderColor: colors.border_color },
  head: { alignSelf: 'center', marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  plate: { flex: 1, paddingVertical: 8, paddingLeft: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
}));
