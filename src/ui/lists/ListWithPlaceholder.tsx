import { type ComponentType, Fragment, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSelector } from 'react-redux';
import { isE2eTestRun } from '@/core/env/variants';
import type { AppState } from '@/core/store/appState';
import { getAtPath, type PathValue } from '@/core/store/path';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Later } from '@/ui/controls/Later';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AnimatedFlatList } from './AnimatedFlatList';
import { type FailedRowProps, inBoundaries } from './RowBoundary';

/** What a reference to the list gives: `scrollToOffset` and its like. */
export type ListHandle<Item> = FlatList<Item>;

export interface ListProps<Item>
  extends Omit<
    FlatListProps<Item>,
    'data' | 'onEndReached' | 'CellRendererComponent' | 'ListFooterComponent'
  > {
  loading?: boolean;
  /** Where the store has the loading flag. */
  loadingKey?: string;
  /** One row of the footer that shows while loading. */
  placeholder?: ReactNode;
  placeholderCount?: number;
  /** Never called while loading. */
  onEndReached?: () => void;
  /** Given after a failed request: a button below the rows, lest these pass for all that there are. */
  onTryAgain?: () => void;
  ListFooterComponent?: ReactElement;
  /** For an `onScroll` made by `useAnimatedScrollHandler`. */
  isAnimated?: boolean;
  /** Stands in for a row that can't be drawn; without it that is the item's name. */
  FailedRow?: ComponentType<FailedRowProps<Item>>;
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
  maxToRenderPerBatch: 2,
  updateCellsBatchingPeriod: 125,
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
  onTryAgain,
  ListFooterComponent,
  renderItem,
  FailedRow,
  ...listProps
}: ListProps<Item> & { data?: readonly Item[] | null; dataKey?: string }) {
  const { colors } = useAppTheme();
  const stored = useSelector((state: AppState) => getAtPath(state, dataKey));
  const isLoading = useSelector((state: AppState) => Boolean(getAtPath(state, loadingKey))) || loading;

  const rows: readonly Item[] = data ?? (Array.isArray(stored) ? stored : NO_ROWS);

  const list = {
    data: rows,
    renderItem: renderItem && inBoundaries(renderItem, FailedRow),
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
    ListFooterComponent: (
      <>
        {onTryAgain && !isLoading && rows.length > 0 && <TryAgain onPress={onTryAgain} />}
        {ListFooterComponent ??
          (isLoading && !isE2eTestRun && <Placeholders count={placeholderCount}>{placeholder}</Placeholders>)}
      </>
    ),
    ...listProps,
  } as const;

  return (
    <View style={[styles.fill, viewStyle]}>
      {isAnimated ? <AnimatedFlatList<Item> {...list} /> : <FlatList<Item> {...list} />}
    </View>
  );
}

function TryAgain({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Button mode="text" style={styles.tryAgain} onPress={onPress}>
      {t('try again')}
    </Button>
  );
}

function Placeholders({ count, children }: { count: number; children: ReactNode }) {
  return (
    <Later>
      {() => (
        <View aria-busy testID="list-placeholders">
          {Array.from({ length: count }, (_, place) => place).map((place) => (
            <Fragment key={place}>{children}</Fragment>
          ))}
        </View>
      )}
    </Later>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, tryAgain: { alignSelf: 'center', marginTop: 10 } });
