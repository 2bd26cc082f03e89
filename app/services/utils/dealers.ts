import { prettifyPhone } from './phones';

/** A dealer as the dealer system describes it, as far as it is read here. */
export interface DealerRecord {
  City?: string | null;
  Address?: string | null;
  DirectNumber?: string | null;
  DealerContactList?: { GroupId: number; Info?: string | null }[] | null;
  /** Free text of opening hours. */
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

/** The dealer's direct number, else the phone numbers among the contacts; null when there are none listed. */
export function getDealerPhones(point: DealerPointEntry | null | undefined): string[] | null {
  const dealer = point?.data;
  if (dealer?.DirectNumber) return [toPhone(dealer.DirectNumber)];
  if (!dealer?.DealerContactList) return null;
  const phones = dealer.DealerContactList.flatMap(({ GroupId, Info }) =>
    GroupId === PHONE_GROUP && Info ? [toPhone(Info)] : [],
  );
  return [...new Set(phones)];
}

/** The opening hours: the first two times that the notes name. Russian in every language. */
export function getDealerWorkingStatusLegacy(dealer: DealerRecord | null | undefined) {
  if (!dealer || dealer.WorktimeNotes === null) return null;
  const [from, to] = String(dealer.WorktimeNotes ?? '').match(/\b(\d{1,2}[:.]\d{2}|\d{1,2})\b/g) ?? [];
  return { text: from && to ? `Открыто с ${from} до ${to}` : 'Не указано', isOpen: true };
}
