import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';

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
  const config = getConfig({ baseUrl, token });
  const url = `${config.baseUrl}geo/address/${latitude},${longitude}?third_party=true`;
  const controller = new AbortController();
  const timer = disableTimeout ? undefined : setTimeout(() => controller.abort(), PATIENCE);
  try {
    return requireSuccess(
      await httpGet<AddressAnswer>(url, { token: config.token, timeout, signal: controller.signal }),
    );
  } finally {
    clearTimeout(timer);
  }
}
