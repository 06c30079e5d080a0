export const SERVICE_ID = '00000077-0000-1000-8000-00805f9b34fb';
export const WRITE_CHARACTERISTIC_ID = '00000079-0000-1000-8000-00805f9b34fb';
export const START_COMMAND = 'start_deployment';
export const STOP_COMMAND = 'stop_deployment_mode';

export const BLUETOOTH_ATTEMPTS = 5;
export const HOTSPOT_JOINS = 3;
/** Milliseconds after a failed Bluetooth attempt, and before each join. */
export const PAUSE = 3000;

/** A camera's address on its own hotspot. The manifest allows plain HTTP for it alone. */
export const CAMERA_HOST = '192.168.43.1';
export const LINK_URL = `ws://${CAMERA_HOST}:9876`;
export const STREAM_URLS = { driver: `http://${CAMERA_HOST}:9000`, road: `http://${CAMERA_HOST}:9001` };
