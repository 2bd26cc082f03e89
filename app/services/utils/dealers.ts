import { prettifyPhone } from './phones';

export interface DealerRecord {
  City?: string | null;
  Address?: string | null;
  DirectNumber?: string | null;
  DealerContactList?: { GroupId: number; Info?: string | null }[] | null;
  /** Opening hours as free text. */
  WorktimeNotes?: string | null;
}

export interface DealerPointEntry {
  data?: DealerRecord | null;
}

const PHONE_GROUP = 2;

export function getDealerAddress(point: DealerPointEntry | null | undefined) {
  const { City: city, Address: address } = point?.data ?? {};
  return city || address ? { city: city ?? '', address: address ?? '' } : undefined;
}

const toPhone = (text: string) => prettifyPhone(text.replace(/\D/g, ''));

/** The direct number, otherwise the phone numbers from the contacts. Null if there are no contacts. */
export function getDealerPhones(point: DealerPointEntry | null | undefined): string[] | null {
  const dealer = point?.data;
  if (dealer?.DirectNumber) return [toPhone(dealer.DirectNumber)];
  if (!dealer?.DealerContactList) return null;
  const phones = dealer.DealerContactList.flatMap(({ GroupId, Info }) =>
    GroupId === PHONE_GROUP && Info ? [toPhone(Info)] : [],
  );
  return [...new Set(phones)];
}

/** Returns the first two times from the free text as opening hours. Always in Russian. */
export function getDealerWorkingStatusLegacy(dealer: DealerRecord | null | undefined) {
  if (!dealer || dealer.WorktimeNotes === null) return null;
  const [from, to] = String(dealer.WorktimeNotes ?? '').match(/\b(\d{1,2}[:.]\d{2}|\d{1,2})\b/g) ?? [];
  return { text: from && to ? `Открыто с ${from} до ${to}` : 'Не указано', isOpen: true };
}
