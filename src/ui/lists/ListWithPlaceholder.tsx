import { Fragment, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { isE2eTestRun } from '@/core/env/variants';
import type { AppState } from '@/core/store/appState';
import { getAtPath, type PathValue } from '@/core/store/path';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** What a reference to the list gives: `scrollToOffset` and its like. */
export type ListHandle<Item> = FlatList<Item>;

export interface ListProps<Item>
  extends Omit<FlatListProps<Item>, 'data' | 'onEndReached' | 'CellRendererComponent'> {
  loading?: boolean;
  /** Where the store has the loading flag. */
  loadingKey?: string;
  /** One row of the footer that shows while loading. */
  placeholder?: ReactNode;
  placeholderCount?: number;
  /** Never called while loading. */
  onEndReached?: () => void;
  /** For an `onScroll` made by `useAnimatedScrollHandler`. */
  isAnimated?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ListHandle<Item>>;
}

type ItemAt<Path extends string> =
  NonNullable<PathValue<AppState, Path>> extends readonly (infer Item)[] ? Item : never;

const NO_ROWS: readonly never[] = [];
/** In heights of the screen. The default, 21, takes twice the time and thrice the memory for a long list of cards. */
const WINDOW_SIZE = 7;

/**
 * For lists of hundreds of cards: those beyond the screen are drawn a few at a time, two screens ahead. Each batch has
 * the whole list drawn, laid out and painted again, which single cards don't repay; the usual ten at once stall a slow
 * phone. `strictMode` leaves the drawn rows alone while the list adds others.
 */
export const DRAWING_AHEAD = {
  maxToRenderPerBatch: 4,
  updateCellsBatchingPeriod: 250,
  windowSize: 5,
  strictMode: true,
};

/** The app's long list. Its rows are given as `data` or named by their path in the store. */
export function ListWithPlaceholder<Item>(
  props: ListProps<Item> & { data: readonly Item[] | null | undefined; dataKey?: string },
): ReactElement;
export function ListWithPlaceholder<Path extends string, Item extends ItemAt<Path> = ItemAt<Path>>(
  props: ListProps<Item> & { dataKey: Path; data?: undefined },
): ReactElement;
export function ListWithPlaceholder<Item>({
  data,
  dataKey = '',
  loading = false,
  loadingKey = '',
  placeholder,
  placeholderCount = 10,
  onEndReached,
  isAnimated = false,
  viewStyle,
  onRefresh,
  refreshing,
  ListFooterComponent,
  ...listProps
}: ListProps<Item> & { data?: readonly Item[] | null; dataKey?: string }) {
  const { colors } = useAppTheme();
  const stored = useSelector((state: AppState) => getAtPath(state, dataKey));
  const isLoading = useSelector((state: AppState) => Boolean(getAtPath(state, loadingKey))) || loading;

  const list = {
    data: data ?? (Array.isArray(stored) ? stored : NO_ROWS),
    windowSize: WINDOW_SIZE,
    onEndReachedThreshold: 0.5,
    keyboardShouldPersistTaps: 'handled',
    onEndReached: () => {
      if (!isLoading) onEndReached?.();
    },
    refreshControl:
      onRefresh && !isE2eTestRun ? (
        <RefreshControl
          refreshing={refreshing ?? isLoading}
          onRefresh={onRefresh}
          colors={[colors.primary]}
          tintColor={colors.primary}
        />
      ) : undefined,
    ListFooterComponent:
      ListFooterComponent ??
      (isLoading && !isE2eTestRun ? (
        <Placeholders count={placeholderCount}>{placeholder}</Placeholders>
      ) : undefined),
    ...listProps,
  } as const;

  return (
    <View style={[styles.fill, viewStyle]}>
      {isAnimated ? <Animated.FlatList<Item> {...list} /> : <FlatList<Item> {...list} />}
    </View>
  );
}

function Placeholders({ count, children }: { count: number; children: ReactNode }) {
  return (
    <View aria-busy testID="list-placeholders">
      {Array.from({ length: count }, (_, place) => place).map((place) => (
        <Fragment key={place}>{children}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
