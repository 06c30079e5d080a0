import { isBrismarInstaller } from '@/core/env/variants';
import { createBluetoothCentral } from '@/platform/bluetooth';

/** The one Bluetooth central of the process. Only the installer's build has one. */
export const manager = isBrismarInstaller ? createBluetoothCentral() : undefined;
