import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { getAddressAPI } from '@/core/geo/getAddress';
import { isCancelled } from '@/core/http/client';
import { pause } from '@/core/shared/pause';
import { useLookUp } from '@/core/shared/useLookUp';
import type { Coordinate } from '@/platform/map/types';

const PAUSE = 1000;

/** A request that ran out of time is made again for as long as somebody waits. */
async function findAddress({ latitude, longitude }: Coordinate, signal: AbortSignal) {
  while (!signal.aborted) {
    try {
      return (await getAddressAPI(latitude, longitude)).address;
    } catch (error) {
      if (!isCancelled(error)) throw error;
      await pause(PAUSE, signal);
    }
  }
  return undefined;
}

/** The address of a place; without a place or a session nothing is asked. */
export function useAlertAddress(place: Coordinate | undefined) {
  const token = useTokenInConfig();
  const { value, isLoading } = useLookUp<string | undefined>(
    place && token ? `${place.latitude},${place.longitude}` : undefined,
    async (show, signal) => place && show(await findAddress(place, signal)),
  );
  return { endLocAddress: value ?? '', locationLoading: isLoading };
}
