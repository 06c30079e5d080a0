import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { ListRenderItem, ListRenderItemInfo } from 'react-native';
import { ErrorBoundary } from '../controls/ErrorBoundary';
import { PlainRow } from './PlainRow';

export interface FailedRowProps<Item> {
  item: Item;
  /** For whoever knows of new data before the list does. */
  onRetry: () => void;
}

interface Props<Item> {
  row: ListRenderItemInfo<Item>;
  renderItem: ListRenderItem<Item>;
  FailedRow?: ComponentType<FailedRowProps<Item>>;
}

const Row = <Item,>({ row, renderItem }: Props<Item>): ReactNode => renderItem(row);

/** One odd record costs its own row: the others stay, and new data gives it another try. */
const RowBoundary = <Item,>({ FailedRow, ...props }: Props<Item>) => (
  <ErrorBoundary
    subject={props.row.item}
    fallback={(retry) =>
      FailedRow ? <FailedRow item={props.row.item} onRetry={retry} /> : <PlainRow item={props.row.item} />
    }
  >
    <Row {...props} />
  </ErrorBoundary>
);

/** A list's `renderItem`, with each row in a boundary of its own. */
export const inBoundaries =
  <Item,>(renderItem: ListRenderItem<Item>, FailedRow?: ComponentType<FailedRowProps<Item>>) =>
  (row: ListRenderItemInfo<Item>): ReactElement => (
    <RowBoundary row={row} renderItem={renderItem} FailedRow={FailedRow} />
  );
