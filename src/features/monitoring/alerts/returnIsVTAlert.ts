import { VideoTelematicsAlerts } from '@/core/constants/alerts';

/** Whether a dash camera raises alerts of this type. */
export const returnIsVTAlert = (type: unknown) =>
  typeof type === 'string' && VideoTelematicsAlerts.includes(type);
