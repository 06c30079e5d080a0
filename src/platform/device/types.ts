export interface DeviceFacts {
  brand: string;
  model: string;
  manufacturer: string;
  deviceId: string;
  systemName: string;
  systemVersion: string;
  /** Of the installed app, as the phone's system knows them. */
  appVersion: string;
  buildNumber: string;
  isTablet: boolean;
}

export interface Device {
  /** IANA name, for example "Asia/Kolkata". */
  getTimeZone(): string;
  /** BCP 47 tag, for example "en-IN". */
  getLocale(): string;
  getDeviceFacts(): Promise<DeviceFacts>;
}
