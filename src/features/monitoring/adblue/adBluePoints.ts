import type { VehicleFuel } from '@/core/units/vehicleFuel';
import {
  type ChartPoint,
  type ChartSetting,
  labelOf,
  sortByX,
  timeLine,
  wholeVolume,
} from '@/features/monitoring/fuel/chartTexts';
import type { AdBlueInfo } from './types';

/** Levels and events as points, with y in litres for everybody. */
export function getAdBluePoints(
  info: AdBlueInfo | null | undefined,
  setting: ChartSetting,
  { getVolume }: Pick<VehicleFuel, 'getVolume'>,
) {
  const { t, formatter, countsHours } = setting;
  const { getDistance, getHoursString } = formatter;
  const levels = info?.result?.levels ?? [];
  const events = levels.length > 0 ? (info?.result?.alerts?.logs ?? []) : [];
  const xOf = (odo: number) => (countsHours ? odo : odo / 1000);
  const xLine = (odo: number, colon: string) =>
    countsHours
      ? labelOf(t, 'Engine Hours') + colon + getHoursString(odo, true)
      : labelOf(t, 'Odometer') + colon + getDistance(odo / 1000, true);

  const data = levels.flatMap(({ odo, t: time, l: litres }): ChartPoint | [] => {
    if (!odo || !time || !litres) return [];
    const marker = () =>
      [`${t('adblue level')}: ${wholeVolume(litres, setting)}`, timeLine(t, time), xLine(odo, ': ')].join(
        '\n',
      );
    return { x: xOf(odo), y: litres, marker };
  });
  const pointsOf = (wanted: string, label: string) =>
    events.flatMap(({ type, odo, timestamp, amount, end_level }): ChartPoint | [] => {
      if (type !== wanted || !odo || !timestamp || !amount || !end_level) return [];
      const marker = () =>
        [`${t(label)}: ${getVolume(amount)}`, timeLine(t, timestamp), xLine(odo, ':')].join('\n');
      return { x: xOf(odo), y: Number(end_level), marker };
    });
  const highest = levels.reduce((most, { l }) => Math.max(most, l || 0), 0);

  return {
    data: sortByX(data),
    adblue_fillings: pointsOf('def_bhara', 'adblue filled'),
    adblue_thefts: pointsOf('def_chori', 'Theft'),
    maxValueOfY: Math.ceil(highest / 5) * 5 + 5,
  };
}
