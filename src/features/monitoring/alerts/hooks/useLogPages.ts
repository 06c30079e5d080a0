import { useEffect, useLayoutEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { AlertLog } from '@/core/records/alert';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import { getData } from '@/features/shared/widgets/state/actions';
import type { WidgetResult } from '@/features/shared/widgets/types';
import type { ListHandle } from '@/ui/lists/ListWithPlaceholder';
import { findMissingPage } from '../list/findMissingPage';
import type { AlertLogRow } from '../list/rowTexts';
import { LOG_WIDGET } from '../list/widgetIds';

/** Fetches the pages that no scroll can ask for, and shows a new first page from its top. Gives the list's `ref`. */
export function useLogPages() {
  const dispatch = useDispatch();
  const [list, setList] = useState<ListHandle<AlertLogRow> | null>(null);
  const data = useWidgetData<WidgetResult<AlertLog>>({ widgetId: LOG_WIDGET });
  const isFetched = useWidgetKey(LOG_WIDGET, 'fetchedData');
  const pnum = isFetched ? findMissingPage(data) : undefined;

  // Before the screen is painted, or "No alerts found" would flash between two pages.
  useLayoutEffect(() => {
    if (pnum) dispatch(getData({}, LOG_WIDGET, { append: true, pnum }));
  }, [dispatch, pnum]);

  useEffect(() => {
    if (data && (data.paging?.pnum || 1) === 1) list?.scrollToOffset({ offset: 0, animated: false });
  }, [data, list]);

  return setList;
}
