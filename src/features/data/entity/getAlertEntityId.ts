/** How the back end names an alert, a fault code's or a finding's too; nothing while a part is missing. */
export const getAlertEntityId = (
  vehicleId?: string | null,
  type?: string | null,
  time?: number | string | null,
) => (vehicleId && type && time ? `${vehicleId}-${type}-${time}` : undefined);
