import type { ResponseEnvelope } from '@/core/http/envelope';
import type { UserRecord } from '@/core/records/user';

export interface ChangePasswordRequest {
  old_pwd: string;
  new_pwd: string;
  username: string;
  acc_id: string;
  lang: string;
}

export interface VerifyOtpRequest {
  phone: string;
  /** Without its "+". */
  countryCode: string;
  otp: string;
  userId: string;
}

export interface UpdateUserRequest {
  /** The fields that change; the rest is taken from the record as it is when the update is sent. */
  userData: Partial<UserRecord>;
  acc_id: string;
  lang: string;
}

export interface SettingsAnswer extends ResponseEnvelope<{ verified?: boolean }> {
  status?: ResponseEnvelope['status'] & { err?: string };
  /** Reason of a refusal. */
  error?: string;
  message?: string;
}
