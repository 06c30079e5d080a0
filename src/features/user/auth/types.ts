import type { ResponseEnvelope } from '@/core/http/envelope';
import type { UserRecord } from '@/core/records/user';

export interface ActiveSessionRecord {
  id: string;
  device_type?: string;
  /** Last activity: epoch milliseconds or a date text. */
  __lastupdatetime?: number | string;
  ip_info?: { ip?: string; city?: string; region?: string } | null;
  /** The session of this phone. */
  is_current_session?: boolean;
}

/** Tells who signed in and how to call back the form that asked. */
export interface LoginCallbacks {
  onLoginSuccess?: (user: UserRecord) => void;
  onLoginError?: (message: LoginErrorMessage) => void;
}

/** A text, or a record whose code "12005" says that the user does not exist. */
export type LoginErrorMessage = string | { code?: string | number; msg?: string };

/** The partner makers' apps name themselves to the back end; one of the two at the most. */
export interface PartnerFlags {
  isRudvalen?: boolean;
  isZelt?: boolean;
}

export interface LoginRequest extends PartnerFlags, LoginCallbacks {
  /** An e-mail address, or a phone number with its calling code. */
  username: string;
  pwd: string;
}

export interface OtpRequest extends PartnerFlags {
  /** Digits of the calling code, then the number. */
  phone_number: string;
  phone?: string;
  country_code?: string;
  appName: string;
  onOTPSent?: () => void;
  onLoginError?: (message: LoginErrorMessage) => void;
}

export interface OtpLoginRequest extends PartnerFlags, LoginCallbacks {
  phone: string;
  countryCode: string;
  otp: string;
}

export interface ResetPasswordRequest extends PartnerFlags {
  username: string;
}

export interface LogoutRequest {
  onLogoutSuccess?: () => void;
  /** The session has already been ended on the server. */
  isLogoutAll?: boolean;
}

export interface TempTokenLogoutRequest extends Pick<LoginCallbacks, 'onLoginSuccess'> {
  sessionIds: string[];
  tempToken: string;
}

export interface LoginAnswer extends ResponseEnvelope {
  user: UserRecord;
  token: string;
  accountId?: string;
}

/** What comes with a login that other sessions block. */
export interface BlockedLogin {
  active_sessions?: ActiveSessionRecord[];
  temp_token?: string;
  msg?: string;
}
