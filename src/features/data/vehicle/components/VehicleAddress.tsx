/*
 * Shows a vehicle's address, either one handed over as text or the one held in the store under the
 * vehicle's id. The connected form decides in order: no usable position gives "--", an address or
 * extraSpace gives text, and what remains is a placeholder.
 */
import { useSelector } from 'react-redux';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { AppState } from '@/core/store/appState';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

export const VehicleAddress = ({ address, ...look }: TypographyProps & { address: string }) => (
  <Typography size={13} color="muted_text" {...look}>
    {address}
  </Typography>
);

/** The vehicle's sheet looks the address up and stores it. */
export const useStoredVehicleAddress = (vehicleId = '') =>
  useSelector(({ vehicle }: AppState) => vehicle?.vehicleList.hashedAddresses?.[vehicleId] ?? '');

interface Props {
  vehicleId?: string;
  /** Keeps two empty lines, in place of the placeholder, until the address comes. */
  extraSpace?: boolean;
}

export function ConnectedVehicleAddress({ vehicleId = '', extraSpace = false }: Props) {
  const address = useStoredVehicleAddress(vehicleId);
  // The selector gives a boolean, so a moving vehicle doesn't redraw the address with every new
  // position.
  const hasPlace = useSelector(
    ({ vehicle }: AppState) =>
      toCoordinate(vehicle?.vehicleList.hashedVehicles[vehicleId]?.last_state?.loc) !== undefined,
  );
  if (!hasPlace) return <VehicleAddress address="--" />;
  // With extraSpace a missing address becomes two blank lines, so the layout doesn't jump when the
  // text comes.
  if (address || extraSpace) return <VehicleAddress address={address || ' \n '} />;
  return (
    <Placeholder style={PLACEHOLDER}>
      <PlaceholderLine />
    </Placeholder>
  );
}

const PLACEHOLDER = { paddingVertical: 2 };
