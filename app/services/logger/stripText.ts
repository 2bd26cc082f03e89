import { maskSecretParameters } from '@/api/client/secretParameters';

import { isPersonalName } from './privateNames';

const MASK = '***';

// Parameters and fields whose name contains one of these are secret. All lengths are limited, so that a long
// text (like a picture in Base64) is processed quickly.
const SECRET_NAME =
  '(?:password|passwd|pwd|passcode|pincode|otp|token|secret|verifier|challenge|authorization|cookie|session|api[-_]?key|signature|\\bpin|\\bcode)[\\w.-]{0,40}';
const MAX_LENGTH = 10_000;

// Random texts, like tokens, often alternate between lower case, upper case and digits. Words do not.
const RANDOM_MIN_LENGTH = 20;
const RANDOM_MIN_CHANGE_RATE = 0.2;
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

function classOf(char: string): string {
  if (char >= '0' && char <= '9') return 'digit';
  if (char >= 'a' && char <= 'z') return 'small';
  return 'capital';
}

function looksRandom(text: string): boolean {
  if (UUID.test(text)) return false;
  const letters = text.replace(/[^A-Za-z\d]/g, '');
  if (letters.length < RANDOM_MIN_LENGTH) return false;
  let changes = 0;
  for (let i = 1; i < letters.length; i += 1) {
    const step = `${classOf(letters.charAt(i - 1))} ${classOf(letters.charAt(i))}`;
    // "capital small" is the start of a word in a camelCase name.
    if (!['small small', 'capital capital', 'digit digit', 'capital small'].includes(step)) changes += 1;
  }
  return changes / letters.length >= RANDOM_MIN_CHANGE_RATE;
}

const RULES: [RegExp, string][] = [
  [/\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/g, MASK],
  [/\bbearer\s+[\w.~+/=-]{8,}/gi, `Bearer ${MASK}`],
  // Normal words can follow these two, as in "token exchange". They must not be masked.
  [/\b([Bb]asic|[Tt]oken)\s+(?![A-Z]?[a-z]+(?![\w~+/=-]|\.\w))[\w.~+/=-]{8,}/g, `$1 ${MASK}`],
  // Query and form parameters. Here "code" is always a secret: an authorization code or an SMS code.
  [new RegExp(`(${SECRET_NAME}=)[^&\\s"'#]+`, 'gi'), `$1${MASK}`],
  // JSON fields inside a text. The quotes may be escaped.
  [new RegExp(`(${SECRET_NAME}\\\\?"\\s{0,4}:\\s{0,4}\\\\?")[^"\\\\]*`, 'gi'), `$1${MASK}`],
  [/[\w.+-]{1,64}(?:@|%40)[\w-]+(\.[\w-]+)+/g, MASK],
  // VINs are personal data, and some URLs contain them.
  [/\b(?=\d*[A-Z])[A-HJ-NPR-Z\d]{13}\d{4}\b/g, MASK],
  [/(?<![\w.-])(\+7|%2B7|[78])[\s(-]{0,2}\d{3}[\s)-]{0,2}\d{3}[\s-]?\d{2}[\s-]?\d{2}(?![\w-])/g, MASK],
];

/** Query parameters can contain personal data, like a phone number or a VIN. */
const maskPersonalParameters = (text: string): string =>
  text.replace(/([?&])([^=&#?\s]{1,100})=[^&#\s"'<>]+/g, (pair, separator: string, key: string) =>
    // Removes percent-encoded brackets: "filter%5Bvin%5D".
    isPersonalName(key.replace(/%[\dA-F]{2}/gi, '')) ? `${separator}${key}=${MASK}` : pair,
  );

/** Removes tokens, codes, passwords, e-mail addresses, phone numbers and VINs. */
export function stripText(text: string): string {
  const masked = RULES.reduce(
    (result, [pattern, replacement]) => result.replace(pattern, replacement),
    // Some services take passwords in query parameters whose names do not show it.
    maskPersonalParameters(maskSecretParameters(text.slice(0, MAX_LENGTH))),
  );
  return masked.replace(/[\w~+=-]{20,}/g, (part) => (looksRandom(part) ? MASK : part));
}
