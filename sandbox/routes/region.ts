/*
 * Answers two signed-in requests: a region's support contacts together with the feature switches
 * of each user type, and the address at a position. The feature table is built once at load and
 * sent whole, whoever asks, so choosing an entry is left to the client. A position is parsed and
 * checked for range before the address is looked up.
 */
import { z } from 'zod';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { addressOf } from '../world/fleet/roads';
import { REGIONS } from '../world/regions';

/**
 * The tables below share these two objects, so changing one in place would switch many features at
 * once.
 */
const ON = { is_enabled: true };
const OFF = { is_enabled: false };

const featuresWith = (allowed_fields: string[]) => ({
  export_vehicles: ON,
  dtc: { history: ON, inactive_codes: ON, dtc_code_summary: { allowed_fields } },
  predictive_alerts: { chart: ON, summary: { allowed_fields } },
  obd_params: ON,
  daily_fuel_efficiency_report: ON,
  live_incidents: { status: ON, exports: ON },
  trips: ON,
});

const ALL_FEATURES = featuresWith(['description', 'symptoms', 'causes']);
const NO_INCIDENTS = { live_incidents: { status: OFF, exports: OFF } };

/**
 * Order matters in the spreads: NO_INCIDENTS and trips must follow ALL_FEATURES to override its
 * entries.
 */
const FEATURES_BY_USER_TYPE = {
  marsolv: ALL_FEATURES,
  customer_parent: featuresWith(['description', 'symptoms']),
  customer: ALL_FEATURES,
  oem: { ...ALL_FEATURES, ...NO_INCIDENTS },
  oem_dealer: { ...ALL_FEATURES, ...NO_INCIDENTS, trips: OFF },
};

function readPosition(text = ''): { lat: number; lng: number } {
  // Without a match both parts stay undefined and are refused below. "12.5,-70" matches; a space,
  // a plus sign or a bare trailing point doesn't.
  const [, lat, lng] = /^(-?\d+(?:\.\d+)?),(-?\d+(?:\.\d+)?)$/.exec(text) ?? [];
  // The emptiness tests look at text, not numbers, so "0,0" is a valid position. The limits 90 and
  // 180 themselves are allowed.
  if (!lat || !lng || Math.abs(Number(lat)) > 90 || Math.abs(Number(lng)) > 180) {
    throw new Refusal(400, 'not a position');
  }
  return { lat: Number(lat), lng: Number(lng) };
}

export const regionEndpoints = [
  get(
    'utils/regional/configurations',
    z.strictObject({ freshdesk_widget_config: z.string().optional() }),
    signedIn(({ region }) => {
      const phone = (number: string) => ({
        country_code: `+${REGIONS[region.id].callingCode}`,
        phone: number,
      });
      return ok({
        result: {
          support_info: {
            phone: { marsolv: phone('8005550100'), ortex: phone('8005550101') },
            email: { marsolv: 'support@marsolv.example', ortex: 'support@ortex.example' },
          },
          user_type_feature_access_config: FEATURES_BY_USER_TYPE,
        },
      });
    }),
  ),

  get(
    'geo/address/:position',
    z.strictObject({ third_party: z.literal('true') }),
    signedIn(({ params }) => {
      const position = readPosition(params.position);
      const address = addressOf(position);
      return ok({ address, obj: { ...position, address } });
    }),
  ),
];
