/*
 * Posts the ids to enable and to disable as the body; the target, 'vehicle' unless given, ends the
 * path.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import type { VisibilityChange } from '../types';

export async function updateVehiclesVisiblity({ vehicles, target = 'vehicle' }: VisibilityChange) {
  return postOwn<ResponseEnvelope>(pathOf`subscription/status/${target}`, vehicles, { without: 'account' });
}
