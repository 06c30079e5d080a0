import i18n from '@/i18n';
import { withOneCapital } from '@/ui/text/textCase';

/** Why a geofence wasn't saved. A refusing answer is no error, and has no message. */
export function getFailureText(failure: unknown): string {
  const reason = (failure instanceof Error && failure.message) || 'something went wrong';
  return withOneCapital(i18n.t(reason.toLowerCase()));
}
