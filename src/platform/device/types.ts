/** Sizes in bytes; a text that the phone doesn't tell is empty. */
export interface DeviceFacts {
  totalMemory: number;
  totalStorage: number;
  freeStorage: number;
  model: string;
  /** The name that its owner gave the phone. */
  deviceName: string;
  hardware: string;
}

export interface Device {
  /** IANA name, for example "Asia/Kolkata". */
  getTimeZone(): string;
  getDeviceFacts(): Promise<DeviceFacts>;
}
