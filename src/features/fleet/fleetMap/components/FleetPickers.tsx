/*
 * Draws up to two bars over the fleet map and mounts at most one picker at a time, as the `picker`
 * state says. Pressing a bar sets that state, which mounts a modal, and the modal's `onUnmount`
 * clears it again. The fleet arrives through props, so the vehicle picker searches just the ids
 * that the parent hands down.
 */
import { useState } from 'react';
import { useOTV } from '@/core/access/territory';
import type { VehicleListQuery, VehiclesById } from '@/features/data/vehicle/types/list';
import { useOpenVehicle } from '@/features/fleet/vehicleMap/hooks/useOpenVehicle';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { getTabTitle } from '../getTabTitle';
import { useSelectDealer } from '../hooks/useSelectDealer';
import { AccountListModal } from './AccountListModal';
import { SearchBarTextView } from './SearchBarTextView';
import { VehicleListModal } from './VehicleListModal';

/** Where the first and the second bar stand, under the tabs. */
const BARS = [50, 90] as const;

interface Props {
  ids: readonly string[];
  records: VehiclesById;
  request: VehicleListQuery;
  isOTVSelected: boolean;
  /**
   * Reaches the picker as a spinner only while `ids` is empty, so a refresh leaves rows that are
   * already listed in place.
   */
  loading: boolean;
  /** Given where there is no fleet because its request has failed. */
  onTryAgain?: () => void;
}

/** The bars over the fleet map of a partner maker or its dealer, and the pickers that they open. */
export function FleetPickers({ ids, records, request, isOTVSelected, loading, onTryAgain }: Props) {
  const { t } = useTranslation();
  const { isOemAccount, isOemDealer } = useOTV();
  const { account } = useTerritory();
  const selectDealer = useSelectDealer();
  const openVehicle = useOpenVehicle('AppV2: Cluster Vehicle Select');
  const [picker, setPicker] = useState<'dealer' | 'vehicle'>();
  // `||` also passes over an empty `displayName`, which `??` would keep.
  const name = account?.displayName || account?.display_name || '';

  const close = () => setPicker(undefined);
  const selectVehicle = (vehicleId: string) => {
    const params = { vehicleId, isOTVSelected, isLocal: true, getVehicleListpayload: request };
    // VehicleListModal doesn't hide itself on a choice, so without this the picker would stay
    // mounted.
    close();
    openVehicle(
      { screen: 'MapScreen', vehicleId, isOTVSelected, params },
      records[vehicleId] ?? { id: vehicleId },
    );
  };

  // A maker's account gets both bars, at 50 and 90. A dealer's gets the vehicle bar alone, which
  // then moves up to 50 so that no gap is left above it.
  return (
    <>
      {isOemAccount && (
        <SearchBarTextView
          text={name}
          top={BARS[0]}
          accessibilityLabel={t('Choose dealer')}
          onPress={() => setPicker('dealer')}
        />
      )}
      {(isOemAccount || isOemDealer) && (
        <SearchBarTextView
          text="Search Vehicle"
          top={BARS[isOemAccount ? 1 : 0]}
          onPress={() => setPicker('vehicle')}
        />
      )}
      {picker === 'dealer' && <AccountListModal onSelectItem={selectDealer} onUnmount={close} />}
      {picker === 'vehicle' && (
        <VehicleListModal
          allVehicles={ids}
          hashedVehicles={records}
          loading={loading && ids.length === 0}
          hasFailed={onTryAgain !== undefined}
          onTryAgain={() => {
            // The map behind the picker shows whether the request is under way or has failed.
            close();
            // The modal passes this handler on only while `hasFailed`, which is true exactly when
            // `onTryAgain` is given.
            onTryAgain?.();
          }}
          onSelectItem={selectVehicle}
          onUnmount={close}
          noteComponent={
            <Typography size={13} color="lightBlack">
              <Typography semiBold>{'Note: '}</Typography>
              {`Below vehicle listing is basis ${name} `}
              <Typography semiBold>{`‘${getTabTitle(isOTVSelected)}’`}</Typography>
            </Typography>
          }
        />
      )}
    </>
  );
}
