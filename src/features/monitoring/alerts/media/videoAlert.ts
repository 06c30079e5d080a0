import { differenceInCalendarDays, parse } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { VOD_EXPIRY } from '@/core/constants/alerts';
import type { AlertLog, Figure } from '@/core/records/alert';
import { DATE_TIME_LONG } from '../formatDate';
import type { Camera } from './playback';

/** What the videos of an alert are found by. */
export interface VideoAlert extends Pick<AlertLog, 'id' | 'artefacts' | 'alert_values' | 'timestamp'> {
  driverVideoUrl?: string | null;
  roadVideoUrl?: string | null;
}

/** The address of each camera's video. */
export type VideoPair = Record<Camera, string>;

export const VOD_BUCKETS = { india: 'quelmar', us: 'quelmar-us' };

export const getVideoAlert = (record: AlertLog, details: AlertLog): VideoAlert => ({
  id: record.id || details.id,
  timestamp: record.timestamp_ms || record.timestamp || details.timestamp,
  driverVideoUrl: record.driver_video_url,
  roadVideoUrl: record.road_video_url,
  artefacts:
    record.artefacts ??
    details.artefacts ??
    details.alert_values?.artefacts ??
    record.alert_values?.artefacts ??
    [],
});

/** The names of the alert's files in the object storage. */
export const getArtefactKeys = ({ artefacts, alert_values }: VideoAlert) =>
  artefacts?.length ? artefacts : (alert_values?.artefacts ?? []);

/** Whether the storage has dropped the videos by now. A time that can't be read counts as recent. */
export function isAlertExpired(timestamp: Figure | undefined, now: Date): boolean {
  if (!timestamp) return false;
  const time =
    Number(timestamp) ||
    parse(String(timestamp).replace(/ [AP]M$/, ''), DATE_TIME_LONG, now, { locale: enUS });
  return differenceInCalendarDays(now, time) > VOD_EXPIRY;
}
