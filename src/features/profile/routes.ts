/*
 * Types the navigation of the profile feature by merging its screens into the app's shared
 * `RouteParams`. A screen marked `undefined` takes no parameters; the two interfaces are what the
 * others must be given.
 */
import type { CountryCode } from 'libphonenumber-js/min';

export interface ChangePasswordParams {
  username: string;
  accountId: string;
}

export interface PhoneVerificationParams {
  mobileNumber: string;
  country: CountryCode;
  /** Calling code with its "+". */
  countryCode: string;
  userId: string;
}

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileSettingsStack: NestedRoute | undefined;
    ProfileSettingsScreen: undefined;
    ChangePasswordScreen: ChangePasswordParams;
    ProfileMobileOtpVerification: PhoneVerificationParams;
    NotificationPhoneScreen: undefined;
  }
}
