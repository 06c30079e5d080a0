import BottomSheet, { BottomSheetBackdrop, BottomSheetView } from '@gorhom/bottom-sheet';
import { CommonActions, DrawerActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { canAccessReports } from '@/core/access/pages';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { navigationRef } from '@/core/navigation/navigation';
import { useCurrentScreen } from '@/core/navigation/useCurrentScreen';
import { Typography } from '@/ui/text/Typography';
import { capitalize } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BottomIcon } from './BottomIcon';
import { type BottomTab, MORE_TAB, SHOW_TABS_ON_SCREENS, splitTabs } from './bottomTabsList';

const BAR_HEIGHT = 60;

/** The first partner's way between the main screens: a bar, and a sheet for the tabs that don't fit into it. */
export function BottomTabs({ focusedRoute }: { focusedRoute: string | undefined }) {
  const { currentScreen } = useCurrentScreen();
  if (!SHOW_TABS_ON_SCREENS.includes(currentScreen)) return null;
  return <TabBar currentScreen={currentScreen} focusedRoute={focusedRoute} />;
}

interface TabBarProps {
  currentScreen: string;
  /** Of the drawer: on one of a tab's inner screens, the tab itself. */
  focusedRoute: string | undefined;
}

function TabBar({ currentScreen, focusedRoute }: TabBarProps) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const user = useUserInConfig();
  const sheetRef = useRef<BottomSheet>(null);
  const [isSheetOpen, setSheetOpen] = useState(false);

  const { bar, sheet } = splitTabs({
    isServiceRemindersAvailable: Boolean(user?.access_config?.serviceReminders),
    canAccessReports: canAccessReports(user),
  });

  const open = ({ screen }: BottomTab) => {
    const isMore = screen === MORE_TAB.screen;
    // A tab whose route this user doesn't have leads nowhere.
    if (!isMore) navigationRef.dispatch(CommonActions.navigate('MainDrawer', { screen }));
    navigationRef.dispatch(DrawerActions.closeDrawer());
    if (isMore && !isSheetOpen) sheetRef.current?.expand();
    else sheetRef.current?.close();
  };

  return (
    <>
      <BottomSheet
        ref={sheetRef}
        index={-1}
        snapPoints={['35%']}
        enableDynamicSizing={false}
        enablePanDownToClose
        bottomInset={BAR_HEIGHT}
        backdropComponent={(props) => (
          <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
        )}
        onChange={(index) => setSheetOpen(index >= 0)}
      >
        <BottomSheetView style={styles.sheet}>
          {sheet.map((tab) => (
            <Pressable
              key={tab.screen}
              accessibilityRole="button"
              style={styles.tile}
              onPress={() => open(tab)}
            >
              <BottomIcon glyph={tab} size={tab.iconSize ?? 30} color={colors.primary} />
              <Typography color="primary" style={styles.tileTitle}>
                {capitalize(tab.title)}
              </Typography>
            </Pressable>
          ))}
        </BottomSheetView>
      </BottomSheet>
      <View style={styles.bar} accessibilityRole="tablist">
        {bar.map((tab) => {
          const isCurrent = tab.screen === currentScreen;
          const isSelected = isCurrent || tab.screen === focusedRoute;
          return (
            <Pressable
              key={tab.screen}
              accessibilityRole="tab"
              aria-selected={isSelected}
              disabled={isCurrent}
              style={[styles.slot, isSelected && styles.selected]}
              onPress={() => open(tab)}
            >
              <BottomIcon glyph={tab} size={tab.iconSize ?? 25} color={colors.primary} />
              <Typography color="primary" size={11} numberOfLines={1}>
                {capitalize(tab.title)}
              </Typography>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    height: BAR_HEIGHT,
    borderTopWidth: 2,
    borderTopColor: colors.border_color,
    backgroundColor: colors.white,
  },
  slot: { width: '20%', alignItems: 'center', justifyContent: 'center', gap: 2 },
  selected: { backgroundColor: colors.primaryShade },
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
  tile: {
    width: '30%',
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 12,
  },
  tileTitle: { textAlign: 'center' },
}));
