/*
 * Sends the settings requests: a password change, an order for a phone code and the check of that
 * code. All three go through one helper, which posts without the session.
 */
import { postOwn } from '@/core/http/postOwn';
import { withQuery } from '@/core/http/query';
import type { ChangePasswordRequest, SettingsAnswer, VerifyOtpRequest } from '../types';

const post = async <Answer>(path: string, body: object, headers = {}) =>
  postOwn<Answer>(`${path}`, body, { without: 'session', headers });

/**
 * acc_id goes into the query and lang into the Accept-Language header, so the body holds only the
 * rest of the request.
 */
export const changePassword = ({ acc_id, lang, ...body }: ChangePasswordRequest) =>
  post<SettingsAnswer>(withQuery('v2/user/changepwd', { acc_id }), body, { 'Accept-Language': lang });

export const requestOtp = (phone_number: string) =>
  post<SettingsAnswer>('v2/user/verification/requestOtp', { phone_number });

export const verifyOtp = ({ phone, countryCode, otp, userId }: VerifyOtpRequest) =>
  post<SettingsAnswer>('v2/user/verification/verifyOtpWithoutToken', { phone, countryCode, otp, userId });
