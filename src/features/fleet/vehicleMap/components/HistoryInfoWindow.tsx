/*
 * Shows a bubble for one point of the replay, with the address that useLocationAddress finds for
 * it. It disappears outside history mode, without a point and once the region has been changed.
 */
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { VehicleAddress } from '@/features/data/vehicle/components/VehicleAddress';
import { InfoBubble } from '@/features/maps/baseMap/components/InfoBubble';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { ConfigText } from '@/ui/text/ConfigText';
import { type TimedPoint, useLocationAddress } from '../hooks/useLocationAddress';

/** Speed, address and time of the point that the replay has reached. */
export function HistoryInfoWindow({
  point,
}: {
  point: (TimedPoint & { sp?: number | null }) | null | undefined;
}) {
  // Stands above the early return because hooks must run at each render, so it is also given a
  // missing point.
  const address = useLocationAddress(point);
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  if (!mapHistoryVisible || !point || isRegionChanged) return null;

  // A speed of 0 is shown, as 0 is finite, but a timestamp of 0 counts as missing.
  return (
    <InfoBubble testID="history-info-window">
      {Number.isFinite(point.sp) && (
        <ConfigText.Speed bold size={20}>
          {point.sp}
        </ConfigText.Speed>
      )}
      <VehicleAddress address={address || '--'} />
      {point.timestamp ? <ConfigText.Date semiBold>{point.timestamp}</ConfigText.Date> : null}
    </InfoBubble>
  );
}
