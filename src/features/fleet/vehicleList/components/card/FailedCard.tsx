import { useEffect, useRef } from 'react';
import { getVehicleByIdFromStore } from '@/core/store/accessors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { PlainRow } from '@/ui/lists/PlainRow';
import type { FailedRowProps } from '@/ui/lists/RowBoundary';

/** Names a vehicle whose card can't be drawn, until the list is fetched anew: each live position would fail again. */
export function FailedCard({ item: vehicleId, onRetry }: FailedRowProps<string>) {
  const pages = useStateAtPath('vehicle.vehicleList.paging');
  const failed = useRef(pages);
  useEffect(() => {
    if (pages !== failed.current) onRetry();
  }, [pages, onRetry]);
  return <PlainRow item={getVehicleByIdFromStore(vehicleId) ?? vehicleId} />;
}
