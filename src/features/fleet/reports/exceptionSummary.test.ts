import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits } from '@/core/units/UnitsProvider';
import type { Energy } from '@/core/units/vehicleFuel';
import i18n from '@/i18n';
import { createI18n } from '@/i18n/createI18n';
import english from '@/i18n/tables/en';
import { getExceptionLocation, withKnownType } from './exceptionRows';
import { getExceptionSummary } from './exceptionSummary';
import type { ExceptionRow } from './types';

const { t } = createI18n(english, async () => undefined);

function summarise(row: ExceptionRow, energy: Energy, translate = t) {
  const { formatter, fuelOf } = createUnits(NO_ACCOUNT);
  const summary = getExceptionSummary(withKnownType(row), { ...formatter, ...fuelOf(energy) }, translate);
  return `${summary.title}: ${summary.description}`;
}

const idling = { type: 'IDLING', idle_time: -12, idling_fuel_consumed: 1.5 };

test.each<[ExceptionRow, Energy, string]>([
  [idling, 'liquid', 'Idling: Idling for 12 minutes with 1.5 L fuel consumed'],
  [idling, 'gas', 'Idling: Idling for 12 minutes with 1.5 kg fuel consumed'],
  [idling, 'electricity', 'Idling: Idling for 12 minutes with 1.5 kWh energy consumed'],
  [
    { ...idling, idling_fuel_consumed: null },
    'liquid',
    'Idling: Idling for 12 minutes with -- fuel consumed',
  ],
  [{ type: 'stoppage', stoppage_duration: 3_900_000 }, 'liquid', 'Stoppage: For 1 hour, 5 minutes'],
  [
    { type: 'freerun', freerun_duration: 2, freerun_max_speed: 56, freerun_distance: 3 },
    'liquid',
    'Freerunning: For 2 minutes at 56 km/h and traveled 3 km',
  ],
  [
    { type: 'overspeed', over_speed_duration: 180_000, over_speed_max: 95 },
    'liquid',
    'Over speeding: For 3 minutes at 95 km/h and traveled --',
  ],
  [{ type: 'hard_brake' }, 'liquid', 'Hard braking: Did hard braking'],
  [{ type: 'geofence' }, 'liquid', '--: --'],
])('%j of %s reads "%s"', (row, energy, text) => {
  expect(summarise(row, energy)).toBe(text);
});

test('a sentence in Spanish has its duration in Spanish', async () => {
  await i18n.changeLanguage('es');
  const summary = summarise({ type: 'stoppage', stoppage_duration: 3_900_000 }, 'liquid', i18n.t);
  await i18n.changeLanguage('en');
  expect(summary).toBe('Stoppage: Durante 1 hora, 5 minutos');
});

test.each([
  [{ idling_location: null, stoppage_location: 'POINT(73.85 18.52)' }, 18.52, 73.85],
  [{ alert_freerun: { location: '73.85,18.52' } }, 18.52, 73.85],
  [{}, 0, 0],
])('%j lies at %s, %s', (row, lat, lng) => {
  expect(getExceptionLocation(row)).toEqual({ lat, lng });
});
