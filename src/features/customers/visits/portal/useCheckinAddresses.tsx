import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { WidgetResult } from '@/features/shared/widgets/types';
import type { VisitRow } from '../types';
import { userActivityWidgetId } from '../userActivityQuery';
import { latLongStrToObj } from '../visitFacts';
import { getMultiAddress } from './getMultiAddress';

/** By visit id. */
type Addresses = Readonly<Record<string, string>>;

const AddressContext = createContext<{
  addressMap: Addresses;
  setAddressMap: Dispatch<SetStateAction<Addresses>>;
} | null>(null);

/** Holds the addresses of the history's visits. No screen shows them yet. */
export function AddressHelper({ children }: { children: ReactNode }) {
  const [addressMap, setAddressMap] = useState<Addresses>({});
  return <AddressContext value={{ addressMap, setAddressMap }}>{children}</AddressContext>;
}

export const useAddressHelper = () => useContext(AddressContext);

/** After each fetch of the history, looks up the addresses that the `AddressHelper` around the caller lacks. */
export function useCheckinAddresses(): void {
  const helper = useAddressHelper();
  const visits = useWidgetData<WidgetResult<VisitRow>>({ widgetId: userActivityWidgetId })?.output;
  const isFetched = useWidgetKey(userActivityWidgetId, 'fetchedData');
  const isFetching = useWidgetKey(userActivityWidgetId, 'fetchingData');

  const lookUp = useEffectEvent(async (rows: readonly VisitRow[]) => {
    if (!helper) return;
    const places = rows.flatMap(({ id, checkinLocation }) => {
      const place = latLongStrToObj(checkinLocation);
      return id && place && !helper.addressMap[id] ? { id, ...place } : [];
    });
    if (places.length === 0) return;
    const found = await getMultiAddress(places);
    helper.setAddressMap((known) => ({ ...known, ...found }));
  });

  useEffect(() => {
    if (visits && isFetched && !isFetching) void lookUp(visits);
  }, [visits, isFetched, isFetching]);
}
