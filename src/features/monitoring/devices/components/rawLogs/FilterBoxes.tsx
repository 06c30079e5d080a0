/*
 * Offers the three filters of the raw logs: device, message type and page size. Each box writes
 * its choice to the store through `setFiltersForLogs` and shows what it reads back from there, so
 * none keeps a choice of its own. Types and sizes come from fixed lists, while devices are
 * searched for on the back end.
 */
import { type ComponentProps, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getIdeviceListAPI } from '@/features/monitoring/devices/api/getIdeviceList';
import { useLogsDevice } from '@/features/monitoring/devices/hooks/useLogsDevice';
import { ideviceActions } from '@/features/monitoring/devices/state/ideviceSlice';
import type { RawLogMessageType } from '@/features/monitoring/devices/types';
import { useLatestLoad } from '@/features/shared/filters/hooks/useLatestLoad';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import type { SelectItem } from '@/ui/controls/SelectSheet';
import { Typography } from '@/ui/text/Typography';

const TYPE_NAMES: [label: string, value: RawLogMessageType][] = [
  ['OBD', 'o'],
  ['GPS', 'g'],
  ['USFS', 'f'],
  ['AIS', 'a'],
  ['Handshake', 'h'],
  ['Image', 'image'],
];
/**
 * The ids follow the position in the list, but a choice is stored by its `value`, so reordering
 * the names does not disturb it.
 */
const MESSAGE_TYPES = TYPE_NAMES.map(([label, value], index) => ({
  id: `messgae-type-${index}`,
  label,
  value,
}));

/**
 * `value` stays a number for the filter, while the label is its text: 50 and '50'.
 */
const PAGE_SIZES = [10, 50, 100, 200, 500, 1000].map((value, index) => ({
  id: `show-filter-${index}`,
  label: String(value),
  value,
}));

/**
 * Generic so that `onChangeItem` gets items with the `value` type of the list passed in.
 */
function FilterBox<Item extends SelectItem>(props: ComponentProps<typeof SearchableSelect<Item>>) {
  return (
    <View>
      <Typography semiBold size={12} color="muted_text">
        {props.title}
      </Typography>
      <SearchableSelect {...props} />
    </View>
  );
}

async function findDevices(query: string): Promise<SelectItem[]> {
  const { idevices } = await getIdeviceListAPI({ query, psize: 10 });
  // Leaves out devices without an IMEI, because the label is what gets stored as the filter: `{
  // id: '1', imei: null }` adds no option.
  return (idevices ?? []).flatMap(({ id, imei }) => (imei ? { id, label: imei } : []));
}

const SEARCH = 'Search IMEI';

export function DeviceFilterBar() {
  const dispatch = useDispatch();
  const { pickedImei, ownImei } = useLogsDevice();
  const { items, isLoading, hasLoaded, hasFailed, load } = useLatestLoad<SelectItem>(true);
  // A ref, because the last query is needed for a retry and on closing but is not drawn.
  const searched = useRef('');

  // Notes the query before loading, so that a retry after a failure repeats the same search.
  function search(query: string) {
    searched.current = query;
    load(() => findDevices(query));
  }
  // `search` is a new function on each render. As an effect event it can be left out of the
  // dependencies, so the full list is asked for on mount and not after every render.
  const listAll = useEffectEvent(() => search(''));
  useEffect(() => listAll(), []);

  // `loading` is passed on only until something has loaded, so later searches do not show it. The
  // device's own IMEI is a mere placeholder; `value` is set by a pick.
  return (
    <FilterBox
      title="Device"
      items={items}
      value={pickedImei}
      placeholder={ownImei ?? SEARCH}
      loading={isLoading && !hasLoaded}
      onTryAgain={hasFailed ? () => search(searched.current) : undefined}
      searchable
      searchablePlaceholder={SEARCH}
      onSearch={search}
      // Closing empties the search field, so the options must not stay narrowed.
      onCloseModal={() => searched.current && search('')}
      onChangeItem={({ label: imei }) =>
        dispatch(ideviceActions.setFiltersForLogs({ idevice: { label: imei, value: { imei } } }))
      }
    />
  );
}

export function MessageTypeFilterBar() {
  const dispatch = useDispatch();
  const chosen = useStateAtPath('ideviceSlice.logs.filters.messageType.value');
  // The store holds the value but the box shows the label: 'g' is shown as 'GPS'. An unknown or
  // missing value finds no entry and leaves the placeholder.
  return (
    <FilterBox
      title="Message Type"
      value={MESSAGE_TYPES.find(({ value }) => value === chosen)?.label}
      placeholder="Message Type"
      items={MESSAGE_TYPES}
      onChangeItem={({ value }) => dispatch(ideviceActions.setFiltersForLogs({ messageType: { value } }))}
    />
  );
}

export function ShowFilterBar() {
  const dispatch = useDispatch();
  // A number in the store, turned into text below to match the labels; with nothing chosen the
  // placeholder shows.
  const chosen = useStateAtPath('ideviceSlice.logs.filters.psize.value');
  return (
    <FilterBox
      title="Show"
      value={chosen ? String(chosen) : undefined}
      placeholder="100"
      items={PAGE_SIZES}
      onChangeItem={({ value }) => dispatch(ideviceActions.setFiltersForLogs({ psize: { value } }))}
    />
  );
}
