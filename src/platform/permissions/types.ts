export type PermissionName = 'notifications' | 'location' | 'camera' | 'bluetooth';
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  /** The status as it is, without asking the user. */
  getPermissionStatus(name: PermissionName): Promise<PermissionStatus>;
  requestPermission(name: PermissionName): Promise<PermissionStatus>;
  /** The app's page of the system's settings, where a refusal can be taken back; rejects when it can't be opened. */
  openAppSettings(): Promise<void>;
}
