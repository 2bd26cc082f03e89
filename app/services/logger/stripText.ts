import { maskSecretParameters } from '@/api/client/secretParameters';

import { isPersonalName } from './privateNames';

const MASK = '***';

// A parameter or field is secret when its name holds one of these. The lengths are bounded everywhere,
// so that a long text (an encoded picture, say) costs no more than a pass over it.
const SECRET_NAME =
  '(?:password|passwd|pwd|passcode|pincode|otp|token|secret|verifier|challenge|authorization|cookie|session|api[-_]?key|signature|\\bpin|\\bcode)[\\w.-]{0,40}';
const MAX_LENGTH = 10_000;

// A random text changes between small letters, capitals and digits all the time; words and paths do not.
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
    // "capital small" is how every word of a camel-case name begins.
    if (!['small small', 'capital capital', 'digit digit', 'capital small'].includes(step)) changes += 1;
  }
  return changes / letters.length >= RANDOM_MIN_CHANGE_RATE;
}

const RULES: [RegExp, string][] = [
  [/\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/g, MASK],
  [/\bbearer\s+[\w.~+/=-]{8,}/gi, `Bearer ${MASK}`],
  // Unlike the word above these two are followed by plain words, too: "token exchange".
  [/\b([Bb]asic|[Tt]oken)\s+(?![A-Z]?[a-z]+(?![\w~+/=-]|\.\w))[\w.~+/=-]{8,}/g, `$1 ${MASK}`],
  // Query and form parameters, also "code", which there is an authorization or a one-time code.
  [new RegExp(`(${SECRET_NAME}=)[^&\\s"'#]+`, 'gi'), `$1${MASK}`],
  // Fields of JSON inside a text, with its quotes escaped or not.
  [new RegExp(`(${SECRET_NAME}\\\\?"\\s{0,4}:\\s{0,4}\\\\?")[^"\\\\]*`, 'gi'), `$1${MASK}`],
  [/[\w.+-]{1,64}(?:@|%40)[\w-]+(\.[\w-]+)+/g, MASK],
  // A VIN leads to the car's owner, and several addresses hold one.
  [/\b(?=\d*[A-Z])[A-HJ-NPR-Z\d]{13}\d{4}\b/g, MASK],
  [/(?<![\w.-])(\+7|%2B7|[78])[\s(-]{0,2}\d{3}[\s)-]{0,2}\d{3}[\s-]?\d{2}[\s-]?\d{2}(?![\w-])/g, MASK],
];

/** Addresses tell in their parameters whose phone, car or profile was asked for. */
const maskPersonalParameters = (text: string): string =>
  text.replace(/([?&])([^=&#?\s]{1,100})=[^&#\s"'<>]+/g, (pair, separator: string, key: string) =>
    // Without what stands for brackets: "filter%5Bvin%5D".
    isPersonalName(key.replace(/%[\dA-F]{2}/gi, '')) ? `${separator}${key}=${MASK}` : pair,
  );

/** The text without tokens, codes, passwords, e-mail addresses, phone numbers and VINs. */
export function stripText(text: string): string {
  const masked = RULES.reduce(
    (result, [pattern, replacement]) => result.replace(pattern, replacement),
    // Some services take passwords in the address, under names that tell nothing.
    maskPersonalParameters(maskSecretParameters(text.slice(0, MAX_LENGTH))),
  );
  return masked.replace(/[\w~+=-]{20,}/g, (part) => (looksRandom(part) ? MASK : part));
}
