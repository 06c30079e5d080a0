import type { AlertLog } from '@/core/records/alert';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { PAGE_SIZE } from './logQuery';
import { isListed } from './rowTexts';

/** More cards than a screen holds. */
const ENOUGH_TO_SCROLL = PAGE_SIZE / 2;

/**
 * The page that the log must ask for by itself. Further pages come by scrolling, but when a fleet is parked, the
 * newest alerts are stoppages that aren't listed yet, and leave nothing to scroll.
 */
export function findMissingPage({ output = [], paging }: WidgetResult<AlertLog> = {}): number | undefined {
  const pages = paging?.pnum || 1;
  const mayHaveMore = output.length >= pages * PAGE_SIZE;
  return mayHaveMore && output.filter(isListed).length < ENOUGH_TO_SCROLL ? pages + 1 : undefined;
}
