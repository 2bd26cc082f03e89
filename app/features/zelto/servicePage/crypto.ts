import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { sm4 } from 'sm-crypto';

import { buildConfig } from '@/services/config/buildConfig';

/** SM4 in ECB mode, which needs no initialisation vector, with PKCS#7 padding: the service page expects just this. */
export class Crypto {
  readonly #key: string;

  /** Of 16 ASCII characters; with any other key both operations throw. */
  constructor(key: string) {
    this.#key = bytesToHex(utf8ToBytes(key));
  }

  /** Gives Base64. */
  encryptSM4(text: string): string {
    return btoa(String.fromCharCode(...hexToBytes(sm4.encrypt(text, this.#key))));
  }

  decryptSM4(base64: string): string {
    const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
    return sm4.decrypt(bytesToHex(bytes), this.#key);
  }
}

export const crypto = new Crypto(buildConfig.REACT_TELEMATICS_PAGE_KEY);
