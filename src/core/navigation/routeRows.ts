import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Dispatch } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import type { OTVFlags } from '@/core/access/territory';
import type { UserRecord } from '@/core/records/user';
import type { Translate } from '@/i18n/createI18n';
import { lazyScreen } from './lazyScreen';
import type { RouteName, RouteParams } from './routeParams';

export type RouteIcon = ComponentType<{ color: string; size: number }>;

/** What a row says holds for the screens of a navigator inside it too, unless they have inner rows. */
interface Traits<Name extends RouteName> {
  name: Name;
  /** Holds a navigator: what people see, and what is reported, is the screen inside. */
  isNavigator?: boolean;
  /** A list that "resets" begins with fresh shared filters, unless one comes from a screen that "keeps" them. */
  filters?: 'resets' | 'keeps';
  /** No banner warns of a missing network here. */
  worksOffline?: boolean;
}

interface InRoot {
  place: 'root';
  options?: StackNavigationOptions;
}

/** What decides which routes a signed-in person has. */
export interface DrawerAccess {
  user: UserRecord | null | undefined;
  isAmerican: boolean;
  isSubscriptionsAvailable: boolean;
  /** Of the account that the person works in, as is `comparisonTerritory`. */
  isVideoTelematicsEnabled: boolean;
  comparisonTerritory: OTVFlags;
}

/** What the drawer puts around a screen. */
export interface DrawerFrame {
  /** Without it the screen brings its own. */
  header?: {
    /** In place of the label. */
    Heading?: ComponentType;
    /** In place of the button that opens the panel. */
    hasBackArrow?: boolean;
    /** What the arrow does instead of going back. */
    onBack?: (dispatch: Dispatch) => void;
    hidesChatAndBell?: boolean;
    Actions?: ComponentType;
  };
  showsBottomTabs?: boolean;
  /** Whether a swipe opens the panel; it does when absent. */
  allowsSwipe?: (access: DrawerAccess) => boolean;
}

interface InDrawer extends DrawerFrame {
  place: 'drawer';
  /** Always there when absent. */
  isAvailable?: (access: DrawerAccess) => boolean;
  /** What the screen is about; the panel offers those of an account only where one is chosen. */
  scope: 'account' | 'person' | 'allAccounts';
  /** Key of the item's label and of the header's title. */
  label?: string;
  /** The route's item in the panel. A build with bottom tabs shows a route's tab instead. */
  item?: { Icon: RouteIcon; order: number };
  bottomTab?: { title: string; Icon: RouteIcon; order: number };
  /** Starts afresh each time it is opened. */
  startsAfresh?: boolean;
}

/** The bottom edge of a modal screen's header. */
export type HeaderLook = 'raised' | 'flat' | 'flatWithLine';

interface InModal<Name extends RouteName> {
  place: 'modal';
  /** Without it the screen draws its own top bar. */
  header?: { title(t: Translate, params: RouteParams[Name]): string; look: HeaderLook };
  /** Slides in from the bottom instead of the platform's usual way. */
  fromBottom?: boolean;
}

interface InVehicleTabs {
  place: 'vehicleTab';
  /** Key of the tab's label. */
  title: string;
  /** Of the tab's button. */
  testID?: string;
  order: number;
  /** The flag of the vehicle's visible tabs that it needs; always there when absent. */
  shownWith?: 'faults' | 'health' | 'soc' | 'fuel' | 'adblue' | 'performance' | 'internalLogs';
}

type Place<Name extends RouteName> = InRoot | InDrawer | InModal<Name> | InVehicleTabs;

/** A screen that a feature's own navigator shows. In the drawer, what it says of its frame wins over the navigator's row. */
interface InNavigator extends DrawerFrame {
  place: 'inner';
  /** The route of that navigator. */
  within: RouteName;
}

/** All that the app knows of one screen. */
export type RouteRow = Traits<RouteName> & ((Place<RouteName> & { component: ComponentType }) | InNavigator);
export type RowIn<Where extends RouteRow['place']> = Extract<RouteRow, { place: Where }>;

/** A screen's file exports it under its route's name and loads when first opened; only the first screens come along. */
type Code<Name extends RouteName> =
  { load: () => Promise<Record<NoInfer<Name>, ComponentType>> } | { component: ComponentType };

export function defineRoute<Name extends RouteName>(
  row: Traits<Name> & Place<NoInfer<Name>> & Code<Name>,
): RouteRow {
  return { ...row, component: 'load' in row ? lazyScreen(row.name, row.load) : row.component };
}

export const defineInnerRoute = (row: Traits<RouteName> & Omit<InNavigator, 'place'>): RouteRow => ({
  ...row,
  place: 'inner',
});
