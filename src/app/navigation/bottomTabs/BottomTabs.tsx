import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetView,
} from '@gorhom/bottom-sheet';
import { DrawerActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { navigate, navigationRef } from '@/core/navigation/navigation';
import type { RouteName } from '@/core/navigation/routeParams';
import type { RouteIcon, RowIn } from '@/core/navigation/routeRows';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useCurrentScreen } from '@/core/navigation/useCurrentScreen';
import { materialIcon } from '@/ui/icons/routeIcons';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { splitTabs } from './splitTabs';

const BAR_HEIGHT = 60;
const SHEET_SHARE = 0.35;
/** A row of tiles, for which the share leaves no room on a phone on its side. */
const LEAST_SHEET_HEIGHT = 140;
const MoreIcon = materialIcon('apps');

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

interface Props {
  /** Those that this person has. */
  routes: RowIn<'drawer'>[];
}

/** The first partner's way between the main screens: a bar, and a sheet for the tabs that don't fit into it. */
export function BottomTabs({ routes }: Props) {
  const shownRoute = useShownDrawerRoute();
  const { currentScreen } = useCurrentScreen();
  const styles = useStyles();
  const { colors } = useAppTheme();
  const { height } = useWindowDimensions();
  const sheetRef = useRef<BottomSheet>(null);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { bar, sheet } = splitTabs(routes);

  useBackHandler(() => sheetRef.current?.close(), isSheetOpen);

  const open = (screen: RouteName) => {
    navigate(screen);
    navigationRef.dispatch(DrawerActions.closeDrawer());
    setSheetOpen(false);
  };

  const toggleSheet = () => {
    navigationRef.dispatch(DrawerActions.closeDrawer());
    if (isSheetOpen) sheetRef.current?.close();
    else setSheetOpen(true);
  };

  return (
    <>
      {/* Mounted to open: a sheet that waits closed ignores the order to open until it has been measured. */}
      {isSheetOpen && (
        <BottomSheet
          ref={sheetRef}
          snapPoints={[Math.max(SHEET_SHARE * height, LEAST_SHEET_HEIGHT)]}
          enableDynamicSizing={false}
          accessible={false}
          enablePanDownToClose
          bottomInset={BAR_HEIGHT}
          backdropComponent={Backdrop}
          onClose={() => setSheetOpen(false)}
        >
          <BottomSheetView style={styles.sheet}>
            {sheet.map(({ name, title, Icon }) => (
              <Pressable key={name} accessibilityRole="button" style={styles.tile} onPress={() => open(name)}>
                <Icon size={25} color={colors.primary} />
                <Typography color="primary" style={styles.tileTitle}>
                  {withOneCapital(title)}
                </Typography>
              </Pressable>
            ))}
          </BottomSheetView>
        </BottomSheet>
      )}
      <View style={styles.bar} accessibilityRole="tablist">
        {bar.map(({ name, title, Icon }) => (
          <Slot
            key={name}
            title={title}
            Icon={Icon}
            isSelected={name === shownRoute}
            isDisabled={name === currentScreen}
            onPress={() => open(name)}
          />
        ))}
        {sheet.length > 0 && (
          <Slot title="more" Icon={MoreIcon} isExpanded={isSheetOpen} onPress={toggleSheet} />
        )}
      </View>
    </>
  );
}

interface SlotProps {
  title: string;
  Icon: RouteIcon;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** Of the slot that opens the sheet. */
  isExpanded?: boolean;
  onPress: () => void;
}

function Slot({ title, Icon, isSelected = false, isDisabled, isExpanded, onPress }: SlotProps) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      aria-expanded={isExpanded}
      disabled={isDisabled}
      style={[styles.slot, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Icon size={25} color={colors.primary} />
      <Typography color="primary" size={11} numberOfLines={1}>
        {withOneCapital(title)}
      </Typography>
    </Pressable>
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
  // "Service reminder" is wider than a fifth of a phone.
  slot: { minWidth: '20%', paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center', gap: 2 },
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
