export interface ChangePasswordParams {
  username: string;
  accountId: string;
}

export interface PhoneVerificationParams {
  mobileNumber: string;
  /** Two letters, for the country picker. */
  country: string;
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
