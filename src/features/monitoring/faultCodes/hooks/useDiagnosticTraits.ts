import { useSpecValue, useVehicleValue } from '@/core/store/selectors';

/** A specification that isn't loaded reads as an empty record, which must not end up in a key. */
const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** What decides the meaning of a vehicle's codes. */
export function useDiagnosticTraits(vehicleId: string | null | undefined) {
  const ownProtocol = useVehicleValue('dtc_protocol', vehicleId);
  const busProtocol = useVehicleValue('protocol', vehicleId);
  const specProtocol = asText(useSpecValue({ vehicleId, key: 'dtc_protocol' }));
  const tags = useSpecValue({ vehicleId, key: 'tags' });
  return {
    manufacturer: asText(useSpecValue({ vehicleId, key: 'manufacturer' })),
    emissionStandard: asText(useSpecValue({ vehicleId, key: 'emmission_standard' })),
    dtcInfoWithFmi: Array.isArray(tags) && tags.includes('fmi_specific_dtc_info'),
    // Where the two disagree, present codes go by the specification, past ones and control units by the vehicle.
    protocolBySpec: specProtocol || ownProtocol || busProtocol || '',
    protocolByVehicle: ownProtocol || specProtocol || busProtocol || '',
  };
}
