/*
 * Shows the first account name that isn't empty, or nothing at all. The || also skips empty
 * strings, which ?? would accept as a name.
 */
import type { EntityDetails } from '@/features/data/entity/types';
import { Typography } from '@/ui/text/Typography';

interface AccountNameProps {
  entityData: EntityDetails;
  /** Serves while the entity doesn't name its account. */
  displayName?: string | null;
}

export function AccountName({ entityData, displayName }: AccountNameProps) {
  const name = entityData.account_display_name || entityData.entityData?.account_name || displayName;
  return name ? <Typography>{name}</Typography> : null;
}
