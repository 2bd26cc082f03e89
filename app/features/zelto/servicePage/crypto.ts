import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { sm4 } from 'sm-crypto';

import { buildConfig } from '@/services/config/buildConfig';

/** SM4 encryption in ECB mode (no initialization vector) with PKCS#7 padding, as required by the service page. */
export class Crypto {
  readonly #key: string;

  /** `key` must have 16 ASCII characters, else both methods throw. */
  constructor(key: string) {
    this.#key = bytesToHex(utf8ToBytes(key));
  }

  /** Returns Base64. */
  encryptSM4(text: string): string {
    return btoa(String.fromCharCode(...hexToBytes(sm4.encrypt(text, this.#key))));
  }

  decryptSM4(base64: string): string {
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    return sm4.decrypt(bytesToHex(bytes), this.#key);
  }
}

export const crypto = new Crypto(buildConfig.REACT_TELEMATICS_PAGE_KEY);
