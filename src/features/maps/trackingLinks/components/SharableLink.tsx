import { useState } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { useTranslation } from '@/i18n';
import { MapAction } from '@/ui/map/MapAction';
import { ShareLinkPopup } from './ShareLinkPopup';

interface Props {
  /** The request of the list or map behind it; searches stay within that. */
  getVehicleListpayload?: VehicleListQuery;
  /** Offers the fleet map's vehicles, with none chosen in advance. */
  isFromClusterScreen?: boolean;
  /** The vehicles are another territory's. */
  isOTVSelected?: boolean;
}

/** The map's button for links by which anybody can follow a vehicle for some hours. */
export function SharableLink({
  getVehicleListpayload,
  isFromClusterScreen = false,
  isOTVSelected = false,
}: Props) {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  const [isOpen, setOpen] = useState(false);
  const isExporting = useStateAtPath('vehicle.vehicleExportReportLoader') ?? false;
  const isShown = isOpen || isExporting;

  // A fresh fleet builds the popup anew, but not under the user's hands.
  const isFleetLoaded = useStateAtPath('vehicle.allVehicles.loaded');
  const [builtFor, setBuiltFor] = useState(isFleetLoaded);
  if (isFromClusterScreen && !isShown && builtFor !== isFleetLoaded) setBuiltFor(isFleetLoaded);

  const open = () => {
    analytics?.track('AppV2: Sharable link');
    setOpen(true);
  };
  return (
    <>
      <MapAction icon="link" size={24} accessibilityLabel={t('Share live location')} onPress={open} />
      <ShareLinkPopup
        key={String(builtFor)}
        isShown={isShown}
        isExporting={isExporting}
        isFromFleet={isFromClusterScreen}
        isOTVSelected={isOTVSelected}
        base={getVehicleListpayload}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
