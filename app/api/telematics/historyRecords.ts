export interface TelematicsEvent {
  id: string;
  code: string;
  createdAt: string;
  /** Whether the user has seen it. */
  isAck: boolean;
  alarm: boolean;
}

export interface UnseenEvents {
  hasNotAck: boolean;
  hasAlarmNotAck: boolean;
}

export interface HistoryAnswer<Item> {
  data?: { content?: Item[] | null } | null;
}

/** ISO texts or milliseconds since 1970. The service sends both. */
type Time = string | number;

/** Use `recordId` inside this object as the key of a record, or `id` if there is none. */
interface HistoryRecordId {
  recordId?: string | number;
  id?: string | number;
}

export interface HistoryMessage {
  recordId: HistoryRecordId;
  code: string;
  /** The time to show. */
  messageDate: Time;
  /** The time for grouping by day. */
  date: Time;
}

export interface HistoryCommand {
  recordId: HistoryRecordId;
  /** Code of a command or a setting. */
  code: string;
  date: Time;
}

export interface TripPoint {
  latitude?: number | null;
  longitude?: number | null;
  date?: Time | null;
  /** Kilometres per hour. */
  speedKm?: number | null;
}

export interface HistoryTrip {
  recordId: HistoryRecordId;
  distanceKm?: number | null;
  startDate?: Time | null;
  endDate?: Time | null;
  /** Sorted from start to end. */
  tripPoints?: TripPoint[] | null;
}
