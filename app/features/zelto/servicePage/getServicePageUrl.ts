import { H5_URL } from '@/services/config/environment';
import { toDialString } from '@/services/utils/phones';

import { crypto } from './crypto';

interface Visitor {
  vin: string;
  language: string;
  isLight: boolean;
  phone?: string | null;
}

/** The ciphertext is not percent-encoded, as the manufacturer's page does not decode it. */
export function getServicePageUrl({ vin, language, isLight, phone }: Visitor): string {
  const payload = {
    deviceId: vin,
    theme: '01',
    source: 'RUS',
    entrance: '01',
    lang: language,
    skin: isLight ? 'light' : 'dark',
    brand: 'LUNARO',
    phone: toDialString(phone ?? '') || undefined,
  };
  return `${H5_URL}/?data=${crypto.encryptSM4(JSON.stringify(payload))}&appname=arvel`;
}
