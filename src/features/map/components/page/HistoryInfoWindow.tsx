import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { type TimedPoint, useLocationAddress } from '@/features/map/hooks/useLocationAddress';
import { useMapHistoryState } from '@/features/map/hooks/useMapHistoryState';
import { VehicleAddress } from '@/features/vehicle/components/VehicleAddress';
import { ConfigText } from '@/ui/text/ConfigText';
import { InfoBubble } from '../InfoBubble';

/** Speed, address and time of the point that the replay has reached. */
export function HistoryInfoWindow({
  point,
}: {
  point: (TimedPoint & { sp?: number | null }) | null | undefined;
}) {
  const address = useLocationAddress(point);
  const { mapHistoryVisible } = useMapHistoryState();
  const { isRegionChanged } = useChangeRegion();
  if (!mapHistoryVisible || !point || isRegionChanged) return null;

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
