import type { DateInput } from '@/ui/dates/standardDates';

/** A general meeting, a platform training or a driver training. */
export type VisitType = 'visit' | 'pt' | 'dt';

interface Place {
  lat: number;
  lng: number;
}

interface CheckinBody {
  location: Place;
  start_timestamp: number;
  additional_data: { checkin_location: Place; checkin_timestamp: number };
  type: VisitType;
}

interface CheckoutBody {
  location: Place;
  end_timestamp: number;
  additional_data: { checkout_location: Place; checkout_timestamp: number };
}

export interface VisitTimes {
  checkinTime?: number | null;
  checkoutTime?: number | null;
}

export interface CheckinRequest {
  /** A check-in when absent. */
  type?: 'checkin' | 'checkout';
  accountId: string;
  userId: string;
  body: CheckinBody | CheckoutBody;
  /** Told the times after a check-out whose answer holds the visit. */
  onSuccess?: (times?: VisitTimes) => void;
  onError?: (failure: unknown) => void;
  baseUrl?: string;
  token?: string;
}

export interface CheckinResult {
  user_activity?: { start_timestamp?: number | null; end_timestamp?: number | null }[] | null;
}

export interface DeviceCount {
  deployed?: number | null;
  total?: number | null;
}

/** A visit in the history. */
export interface VisitRow {
  id?: string | null;
  accountName?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  /** "ongoing" or "completed". */
  status?: string | null;
  checkinTimestamp?: DateInput;
  checkoutTimestamp?: DateInput;
  endTimestamp?: DateInput;
  /** "longitude,latitude". */
  checkinLocation?: string | null;
}
