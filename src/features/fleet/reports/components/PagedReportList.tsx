/*
 * Chooses between the empty state and the list for a paged report. What it doesn't use itself,
 * such as testID and onTryAgain, passes through to ListWithPlaceholder.
 */
import type { ComponentType, ReactElement } from 'react';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { PagedRows } from '../hooks/usePagedReport';
import { LIST_LOOK } from './listLook';

interface Props<Row> extends PagedRows<Row> {
  testID: string;
  idOf: (row: Row) => string | undefined;
  renderRow: (row: Row) => ReactElement;
  Placeholder: ComponentType;
}

/** The list of the three reports that come ten rows at a time. */
export function PagedReportList<Row>({
  data,
  loading,
  reloadList,
  idOf,
  renderRow,
  Placeholder,
  ...list
}: Props<Row>) {
  const { colors } = useAppTheme();
  // The presence of onTryAgain is the sign that a fetch has failed.
  const hasFailed = Boolean(list.onTryAgain);
  // Rows that have already come stay on screen after a failure, and the list gets onTryAgain. The
  // empty state appears for an empty answer, or for a failure with no data; its button reloads the
  // whole list.
  if (!loading && (data ? data.length === 0 : hasFailed)) {
    return (
      <EmptyStateInfographic
        hasFailed={hasFailed}
        type="reports"
        title="No reports found"
        onTryAgain={reloadList}
      />
    );
  }
  return (
    <ListWithPlaceholder<Row>
      {...LIST_LOOK}
      {...list}
      data={data}
      loading={loading}
      // One vehicle may have several rows.
      keyExtractor={(row, index) => `${idOf(row)}-${index}`}
      renderItem={({ item }) => renderRow(item)}
      placeholder={<Placeholder />}
      onRefresh={reloadList}
      viewStyle={{ backgroundColor: colors.greySearchColor }}
    />
  );
}
