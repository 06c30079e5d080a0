/** Offsets in minutes, positive west of Greenwich, outside and during daylight-saving time. */
const NORTH_AMERICAN_OFFSETS = [120, 180, 240, 300, 360, 420, 480, 540, 600];
const EUROPEAN_OFFSETS = [120, 60, 0, -60, -120, -180, -240, -300];

const currentOffset = () => new Date().getTimezoneOffset();

export const isNorthAmericanTimezone = () => NORTH_AMERICAN_OFFSETS.includes(currentOffset());
export const isEuropeanUnionTimezones = () => EUROPEAN_OFFSETS.includes(currentOffset());
