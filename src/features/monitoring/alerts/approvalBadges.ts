/*
 * Maps the review status of a camera alert to the icon, text and colour of its badge.
 * findApprovalBadge looks for the status in a record and leaves the choice of badge to
 * getBadgeDataForVTAlerts.
 */
import { ALERT_BADGE_DATA_COLORS as COLORS } from '@/ui/theme/colors';

/** What became of a camera alert in its review. */
export const ApprovalStatus = {
  APPROVE: 'approve',
  DECLINE: 'decline',
  MERGE: 'merge',
  TECHNICAL_ERROR: 'technicalError',
  CAMERA_UNMOUNTED: 'cameraUnmounted',
  RESET: 'reset',
} as const;

interface Badge {
  icon: 'check' | 'cancel' | 'alert-circle' | 'alert';
  text: string;
  bgColor: string;
}

/**
 * RESET has no entry, so a review that was reset shows as pending, like any unknown status.
 */
const BADGES = new Map<unknown, Badge>([
  [ApprovalStatus.APPROVE, { icon: 'check', text: 'Approved', bgColor: COLORS.APPROVE }],
  [ApprovalStatus.DECLINE, { icon: 'cancel', text: 'Ignored', bgColor: COLORS.DECLINE }],
  [
    ApprovalStatus.TECHNICAL_ERROR,
    { icon: 'alert-circle', text: 'Technical Error', bgColor: COLORS.TECHNICAL_ERROR },
  ],
  [
    ApprovalStatus.CAMERA_UNMOUNTED,
    { icon: 'alert-circle', text: 'Camera Unmounted', bgColor: COLORS.CAMERA_UNMOUNTED },
  ],
  [ApprovalStatus.MERGE, { icon: 'alert', text: 'Merged', bgColor: COLORS.MERGE }],
]);
const PENDING: Badge = { icon: 'alert', text: 'Pending Approval', bgColor: COLORS.DEFAULT };

export const getBadgeDataForVTAlerts = (status: unknown) => BADGES.get(status) ?? PENDING;

/** List rows name the field after its table. Null is a review that nobody has made yet. */
export function findApprovalBadge(record: Record<string, unknown>): Badge | undefined {
  // If several fields match, the last one in the record's order counts. A null status gives the
  // pending badge, while an undefined or empty one, or no such field at all, gives no badge.
  const [, status] = Object.entries(record).findLast(([field]) => field.includes('approval_status')) ?? [];
  return status || status === null ? getBadgeDataForVTAlerts(status) : undefined;
}
