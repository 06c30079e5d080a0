import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';

interface AddressAnswer extends ResponseEnvelope {
  address?: string;
  obj?: Record<string, unknown>;
}

interface AddressOptions {
  timeout?: number;
  /** Waits for as long as it takes. */
  disableTimeout?: boolean;
}

const PATIENCE = 5000;

/** The address of a position; gives up after five seconds. */
export async function getAddressAPI(
  latitude: number,
  longitude: number,
  baseUrl?: string,
  token?: string,
  { timeout, disableTimeout = false }: AddressOptions = {},
): Promise<AddressAnswer> {
  const controller = new AbortController();
  const timer = disableTimeout ? undefined : setTimeout(() => controller.abort(), PATIENCE);
  try {
    return await getOwn<AddressAnswer>(
      `geo/address/${latitude},${longitude}?third_party=true`,
      {},
      { as: { baseUrl, token }, without: 'account', timeout, signal: controller.signal },
    );
  } finally {
    clearTimeout(timer);
  }
}
