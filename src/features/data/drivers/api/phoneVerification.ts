import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { ifAny, withQuery } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';

interface DriverPhone extends ConfigOverrides {
  phoneNumber: string;
  /** With its "+". */
  countryCode: string;
  driverId?: string | null;
}

async function send<Result>(step: string, phone: DriverPhone, fields: object) {
  const { baseUrl, token, accountId } = getConfig(phone);
  const url = withQuery(`${baseUrl}driver/verification/${step}?`, { did: ifAny(phone.driverId) });
  const body = { phone_number: phone.phoneNumber, country_code: phone.countryCode, ...fields };
  return requireSuccess(await httpPost<ResponseEnvelope<Result>>(url, { token, accountId, body }));
}

export async function requestOtp({ appName, ...phone }: DriverPhone & { appName: string }) {
  if (!phone.phoneNumber || !phone.countryCode) throw new Error('Invalid phoneNumber or countryCode');
  return send('requestOtp', phone, { app_name: appName });
}

/** The driver's new record stands first in the answer's `result.result`. */
export async function verifyOtp({ otp, ...phone }: DriverPhone & { otp: string }) {
  if (!phone.phoneNumber || !phone.countryCode || !otp) throw new Error('Invalid parameters');
  return send<{ result?: DriverRecord[] | null }>('verifyOTPForPhoneVerification', phone, { otp });
}
