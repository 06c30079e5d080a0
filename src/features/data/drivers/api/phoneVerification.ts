/*
 * Confirms a driver's phone number in two steps: requestOtp asks for a one-time code, then
 * verifyOtp hands in the code with the same number. Both check their input first and then post
 * through send.
 */
import type { ConfigOverrides } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import { ifAny, withQuery } from '@/core/http/query';
import type { DriverRecord } from '@/core/records/driver';

interface DriverPhone extends ConfigOverrides {
  phoneNumber: string;
  /** With its "+". */
  countryCode: string;
  driverId?: string | null;
}

/**
 * The step is the last part of the path, and its own fields join the phone's in the body. The
 * driver's ID goes into the query instead, as it may be null or missing.
 */
async function send<Result>(step: string, phone: DriverPhone, fields: object) {
  const body = { phone_number: phone.phoneNumber, country_code: phone.countryCode, ...fields };
  return postOwn<ResponseEnvelope<Result>>(
    withQuery(`driver/verification/${step}?`, { did: ifAny(phone.driverId) }),
    body,
    { as: phone },
  );
}

export async function requestOtp({ appName, ...phone }: DriverPhone & { appName: string }) {
  if (!phone.phoneNumber || !phone.countryCode) throw new Error('Invalid phoneNumber or countryCode');
  return send('requestOtp', phone, { app_name: appName });
}

/** The driver's new record stands first in the answer's `result.result`. */
export async function verifyOtp({ otp, ...phone }: DriverPhone & { otp: string }) {
  // An empty code is refused here, before a request is made.
  if (!phone.phoneNumber || !phone.countryCode || !otp) throw new Error('Invalid parameters');
  return send<{ result?: DriverRecord[] | null }>('verifyOTPForPhoneVerification', phone, { otp });
}
