/** Something that a Zavoz unit reported. */
export interface TelematicsEvent {
  id: string;
  /** Message code. */
  code: string;
  createdAt: string;
  /** The user has seen it. */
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

/** Times of the history are ISO texts or milliseconds since 1970. */
type Time = string | number;

/** Records are told apart by `recordId` in here, or by `id` where there is none. */
interface HistoryRecordId {
  recordId?: string | number;
  id?: string | number;
}

export interface HistoryMessage {
  recordId: HistoryRecordId;
  /** Message code. */
  code: string;
  /** Time to show. */
  messageDate: Time;
  /** Time that decides the day. */
  date: Time;
}

export interface HistoryCommand {
  recordId: HistoryRecordId;
  /** Code of a command or of a setting. */
  code: string;
  date: Time;
}

export interface TripPoint {
  latitude?: number | null;
  longitude?: number | null;
  date?: Time | null;
  /** In km/h. */
  speedKm?: number | null;
}

export interface HistoryTrip {
  recordId: HistoryRecordId;
  distanceKm?: number | null;
  startDate?: Time | null;
  endDate?: Time | null;
  /** From the start of the trip to its end. */
  tripPoints?: TripPoint[] | null;
}
