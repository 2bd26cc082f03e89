/*
 * Defines the record types and tabs of the history and turns a flat list of records into titled
 * day sections for display. Each record's time field is found by its shape, formatted as a day
 * title and compared with the title of the last section.
 */
import type {
  HistoryCommand,
  HistoryMessage,
  HistoryTrip,
  TelematicsEvent,
} from '@/api/telematics/historyRecords';

import { formatTime } from './times';

/** The values are used in query keys. */
export enum TabsZavozHistory {
  BlockInfo,
  Messages,
  Commands,
}

export type HistoryRecord = TelematicsEvent | HistoryMessage | HistoryCommand | HistoryTrip;

export interface HistorySection<Item = HistoryRecord> {
  /** Empty for records without a valid date. */
  title: string;
  data: Item[];
}

/**
 * The order of the checks matters: `date` wins if present, `isAck` marks an event, and what
 * remains is read by `startDate`.
 */
function getDay(record: HistoryRecord) {
  if ('date' in record) return record.date;
  return 'isAck' in record ? record.createdAt : record.startDate;
}

/** Groups consecutive records of the same day. Does not sort. */
export function convertHistoryDataToSectionList<Item extends HistoryRecord>(
  records: readonly Item[],
): HistorySection<Item>[] {
  const sections: HistorySection<Item>[] = [];
  for (const record of records) {
    const title = formatTime(getDay(record), 'dd MMMM, EEEE') ?? '';
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(record);
    else sections.push({ title, data: [record] });
  }
  return sections;
}

/**
 * Takes the first id that is not null or undefined. With an empty `recordId` and no `id`, the
 * record at index 4 gets the key "4".
 */
export function getRecordKey(record: HistoryRecord, index: number): string {
  const { id, recordId } = record as Partial<TelematicsEvent & HistoryMessage>;
  return String(recordId?.recordId ?? recordId?.id ?? id ?? index);
}
