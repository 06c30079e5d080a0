import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useOTV } from '@/core/access/territory';
import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { useIsEvAccount } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGroupList } from '@/features/data/groups/state/groups';
import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';
import { useTranslation } from '@/i18n';
import { useSameContent } from '@/ui/text/useSameContent';
import { getGroupOptions } from '../catalogue/groupOptions';
import { loadOptions } from '../catalogue/loadOptions';
import type { FilterDefinition, FilterOption } from '../types';
import { useLatestLoad } from './useLatestLoad';

const NO_OPTIONS: FilterOption<string>[] = [];

/** The options of one kind of filter and the text that they are searched by. */
export function useFilterOptions(entry: FilterDefinition) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const account = useAccountInConfig();
  const { isOemAccount, isParentOem } = useOTV();
  const { OTVSelected } = useOTVTabSelected();
  const isEvAccount = useIsEvAccount();
  const groups = useStateAtPath('group');
  // The groups may arrive while somebody searches, and are nothing to most kinds.
  const dataList = useSameContent(getGroupOptions(groups?.hashedGroups)[entry.name] ?? NO_OPTIONS);
  const zoneIds = useStateAtPath('tentativeFilters.filters.zoneIds');
  const areaOfficeIds = useStateAtPath('tentativeFilters.filters.area_office_ids');
  const isForOEM = isOemAccount && isParentOem;

  // By hand, because each new function clears the search and loads again.
  const getOptions = useMemo(() => {
    const context = {
      dataList,
      zoneIds: zoneIds ?? [],
      area_office_ids: areaOfficeIds ?? [],
      OTVSelected,
      isForOEM,
      account,
      uniqueModelName: true,
    };
    return (text: string) => loadOptions(entry, text, { context, isEvAccount, t });
  }, [entry, dataList, zoneIds, areaOfficeIds, OTVSelected, isForOEM, account, isEvAccount, t]);

  const [text, setText] = useState('');
  const { items, isLoading, hasLoaded, hasFailed, load } = useLatestLoad<FilterOption>(true);

  const search = (newText: string) => {
    setText(newText);
    load(() => getOptions(newText));
  };

  const startOver = useEffectEvent((getAll: typeof getOptions) => {
    setText('');
    load(() => getAll(''));
  });
  useEffect(() => startOver(getOptions), [getOptions]);

  const searchAgain = () => search(text);
  const found = { options: items, isLoading, hasLoaded, hasFailed, text, search, searchAgain };
  // These are picked out of the groups that came with the vehicle list, so it's that request which may have failed.
  const isFromGroups =
    entry.name === 'zone' || entry.name === 'area_office' || (entry.name === 'groups' && isForOEM);
  if (!isFromGroups) return found;
  return {
    ...found,
    isLoading: isLoading || Boolean(groups?.loading),
    hasFailed: Boolean(groups?.error),
    searchAgain: () => void dispatch(getGroupList(groups?.query)),
  };
}
