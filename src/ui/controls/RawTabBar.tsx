import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export interface Tab {
  /** Also the tab's test id. */
  key: string;
  /** Already translated. */
  title: string;
  onPress: () => void;
  /** What stands under the bar while the tab is active. */
  renderItem?: () => ReactNode;
}

function TabItem({ item, isActive }: { item: Tab; isActive: boolean }) {
  const styles = useStyles();
  return (
    <TouchableRipple
      testID={item.key}
      role="tab"
      aria-selected={isActive}
      onPress={item.onPress}
      style={[styles.tab, isActive && styles.active]}
    >
      <Typography semiBold size={14} color={isActive ? 'primary' : 'muted_text'} style={styles.title}>
        {item.title}
      </Typography>
    </TouchableRipple>
  );
}

/** Tabs without a navigator: the caller keeps the active one. Without `activeKey` the first shows, but isn't lit. */
export function RawTabBar({ items, activeKey }: { items?: readonly Tab[]; activeKey?: string }) {
  const styles = useStyles();
  if (!items?.length) return null;

  const shown = activeKey ? items.find(({ key }) => key === activeKey) : items[0];
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {items.map((item) => (
          <TabItem key={item.key} item={item} isActive={item.key === activeKey} />
        ))}
      </View>
      {shown?.renderItem?.()}
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    height: 50,
    borderBottomWidth: 0.6,
    borderBottomColor: colors.border,
    backgroundColor: colors.background,
  },
  tab: { flex: 1, justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: 'transparent' },
  active: { borderBottomColor: colors.primary },
  title: { textAlign: 'center', textTransform: 'uppercase', letterSpacing: 1 },
}));
