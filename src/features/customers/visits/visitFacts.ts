import { formatDuration } from '@/core/format/duration';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { DateWords } from '@/i18n/types';
import type { Coordinate } from '@/platform/map/types';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import type { VisitRow } from './types';

const FULL_WIDTH = { width: '100%' } as const;

/** Reads "longitude,latitude". */
export function latLongStrToObj(text: string | null | undefined): Coordinate | null {
  if (!text) return null;
  const [longitude = Number.NaN, latitude = Number.NaN] = text.split(',').map(Number.parseFloat);
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : null;
}

export const getVisitorName = ({ firstName, lastName }: VisitRow) =>
  [firstName, lastName].filter(Boolean).join(' ');

/** Nothing while the visit goes on. */
export function getVisitDuration(
  { checkinTimestamp, checkoutTimestamp }: VisitRow,
  words: DateWords,
): string | undefined {
  const [start, end] = [toDate(checkinTimestamp), toDate(checkoutTimestamp)];
  return start && end && formatDuration(end.getTime() - start.getTime(), { words });
}

export function getCheckinDetails(visit: VisitRow, words?: DateWords): RouteParams['MapInfoScreen'] {
  const { accountName, checkinTimestamp, endTimestamp, checkinLocation } = visit;
  const rows = [
    { label: 'Account', value: accountName, style: FULL_WIDTH },
    { label: 'Start Time', value: checkinTimestamp ? getStandardDateString(checkinTimestamp) : undefined },
    { label: 'End Time', value: endTimestamp ? getStandardDateString(endTimestamp) : undefined },
    { label: 'Duration', value: getVisitDuration(visit, words) },
    { label: 'Attended By', value: getVisitorName(visit), style: FULL_WIDTH },
  ];
  return {
    title: 'Checkin Details',
    markerCoordinates: latLongStrToObj(checkinLocation) ?? undefined,
    data: rows.filter(({ value }) => value),
  };
}
