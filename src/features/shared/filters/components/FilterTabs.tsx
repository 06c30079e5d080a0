/*
 * Lists the kinds of filter as a column of tabs at the left. The parent owns the choice: it passes
 * the current name down, and a press sends the name of the pressed tab back through onSelect. The
 * names serve as list keys, so they must differ from each other.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { FilterDefinition, FilterName } from '../types';

interface FilterTabsProps {
  entries: readonly FilterDefinition[];
  /**
   * When absent, no tab is marked as selected.
   */
  current?: FilterName;
  onSelect: (name: FilterName) => void;
}

export function FilterTabs({ entries, current, onSelect }: FilterTabsProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.column}>
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        {entries.map(({ name, title }) => (
          <FilterTabItem
            key={name}
            title={title}
            selected={name === current}
            onPress={() => onSelect(name)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface FilterTabItemProps {
  /**
   * Comes untranslated: Typography puts it in lower case, looks it up and then sets it in
   * capitals.
   */
  title: string;
  selected: boolean;
  onPress: () => void;
}

function FilterTabItem({ title, selected, onPress }: FilterTabItemProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={selected}
      onPress={onPress}
      style={[styles.tab, selected && styles.selected]}
    >
      <Typography
        translatable
        lowerBeforeTranslate
        toUpper
        semiBold
        size={12}
        color={selected ? 'primary' : 'lightBlack'}
        numberOfLines={2}
        style={styles.title}
      >
        {title}
      </Typography>
    </Pressable>
  );
}

/**
 * An unselected tab has a left border too, 3 wide but transparent. Selecting only colours it, so
 * the title doesn't shift sideways.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  column: { width: '33.3%', backgroundColor: colors.paleWhite },
  tab: {
    justifyContent: 'center',
    minHeight: 56,
    paddingLeft: 13,
    paddingRight: 8,
    borderLeftWidth: 3,
    borderLeftColor: 'transparent',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border_color,
  },
  selected: { borderLeftColor: colors.primary, backgroundColor: colors.background },
  title: { letterSpacing: 1 },
}));
