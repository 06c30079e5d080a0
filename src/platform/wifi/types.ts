export interface Wifi {
  /** An iPhone doesn't tell, and counts as switched on. */
  isWifiEnabled(): Promise<boolean>;
  /** Newer versions of Android leave the switch to the user, and open the system's panel. */
  enableWifi(): Promise<void>;
  /** Joins a protected network that is neither WEP nor hidden. On Android all of the app's traffic then goes there. */
  joinNetwork(ssid: string, password: string): Promise<void>;
  /** The phone's own address on the joined network; rejects when it has none. */
  getIpAddress(): Promise<string>;
  /** Lets the app's traffic take the phone's usual way again. The network is neither left nor forgotten. */
  releaseNetwork(): Promise<void>;
  /** How the address of a host on the joined network is reached from here. */
  toReachableUrl(url: string): string;
}
