export interface BluetoothDevice {
  id: string;
  /** The name that it advertises. */
  localName?: string | null;
}

export interface ScanListener {
  /** A device may be reported more than once. */
  onDevice(device: BluetoothDevice): void;
  /** Bluetooth is off, not allowed or has failed. The scan has ended. */
  onError(error: unknown): void;
}

/** The phone as a Bluetooth LE central. It touches the radio with its first scan, not before. */
export interface BluetoothCentral {
  /** Reports the devices that advertise a service; nothing is reported after the returned function was called. */
  scan(service: string, listener: ScanListener): () => void;
  connect(deviceId: string): Promise<void>;
  /** Learns all services and characteristics of a connected device, which must come before a write. */
  discover(deviceId: string): Promise<void>;
  /** Resolves with the device's response. */
  write(deviceId: string, service: string, characteristic: string, bytes: number[]): Promise<void>;
  /** Ends a connection, or the attempt at one. */
  disconnect(deviceId: string): Promise<void>;
}
