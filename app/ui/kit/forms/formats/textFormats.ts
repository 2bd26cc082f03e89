/**
 * The format of a text field. The shown text consists of the user's own characters and the punctuation that the
 * format adds.
 */
export interface TextFormat {
  /** The maximum number of own characters. */
  capacity: number;
  /**
   * Returns the own characters in a text that was typed, pasted, filled in by the system or stored. `before` contains
   * the own characters in front of it.
   */
  read: (text: string, before?: string) => string;
  /** Cleans up the combined own characters. Must not remove any after the caret. */
  settle: (own: string) => string;
  write: (own: string) => string;
  isOwn: (shown: string, index: number) => boolean;
  /** The punctuation at the start, which the user may also type. */
  opening: string;
}

export interface MaskOptions {
  /** The characters that each letter of the mask accepts. */
  translation?: Record<string, RegExp>;
}

const defaultTranslation: Record<string, RegExp> = { 9: /\d/, A: /\p{L}/u };

/** In a mask, 9 is a digit and A is a letter. All other characters are punctuation. */
export function createMask(mask: string, { translation }: MaskOptions = {}): TextFormat {
  const meanings = { ...defaultTranslation, ...translation };
  const slots = [...mask].map((character) => meanings[character]);
  const accepted = slots.filter((slot) => slot !== undefined);
  const opening = mask.slice(0, Math.max(slots.findIndex(Boolean), 0));
  const countryCode = /^\+\d+/.exec(opening)?.[0];

  // A mask of digits only is a whole number: drop the decimals of a pasted number, as they would be appended to it.
  const isWholeNumber = /^9+$/.test(mask);
  const read = (text: string, before = '') => {
    let own = '';
    for (const character of isWholeNumber ? dropFraction(text) : text)
      if (accepted[before.length + own.length]?.test(character)) own += character;
    return own;
  };

  const phoneFormat = countryCode && createPhoneReader(countryCode, accepted.length);
  return {
    capacity: accepted.length,
    read,
    settle: (own) => own,
    ...phoneFormat,
    opening,
    isOwn: (_shown, index) => slots[index] !== undefined,
    write: (own) => {
      let shown = '';
      let used = 0;
      for (const [index, slot] of slots.entries()) {
        if (used === own.length) break;
        shown += slot ? own[used++] : mask[index];
      }
      return shown;
    },
  };
}

/** Phone numbers may start with the country code, with the prefix 8 instead, or with neither. */
function createPhoneReader(countryCode: string, length: number): Pick<TextFormat, 'read' | 'settle'> {
  return {
    read: (text) => {
      const digits = text.replace(/\D/g, '');
      if (text.trimStart().startsWith(countryCode)) return digits.slice(countryCode.length - 1);
      return digits.length === length + 1 && /^[78]/.test(digits) ? digits.slice(1) : digits;
    },
    // No area code begins with 79 or 89, so such a number was typed with its prefix.
    settle: (own) => (own.length > length && /^[78]9/.test(own) ? own.slice(1) : own),
  };
}

/**
 * Removes the thousands separators and uses a point before the decimals. Three digits after a separator are
 * thousands, because the number fields only accept whole numbers.
 */
export const tidyNumber = (text: string): string =>
  text.replace(/(?<=\d)(?<!\b0)[.,\s](?=\d{3}(?!\d))/g, '').replace(',', '.');

const dropFraction = (text: string) => tidyNumber(text).replace(/\.\d.*$/s, '');

export interface MoneyOptions {
  /** Only whole amounts are supported. */
  precision?: 0;
  /** The thousands separator. */
  delimiter?: string;
  /** Shown before the amount. */
  unit?: string;
  /** Shown after the amount. */
  suffixUnit?: string;
}

/**
 * For whole amounts. A decimal point at the end is kept, so that kopecks typed after it are not appended to the
 * roubles.
 */
export const createMoneyFormat = ({
  delimiter = ' ',
  unit = '',
  suffixUnit = '',
}: MoneyOptions = {}): TextFormat => ({
  // JavaScript numbers are exact up to 15 digits.
  capacity: 15,
  opening: '',
  read: (text, before = '') => {
    if (/[.,]$/.test(before)) return '';
    const [, point = ''] = /(?:^|\d)([.,])(?!\d)/.exec(text) ?? [];
    return dropFraction(text).replace(/\D/g, '') + point;
  },
  settle: (own) => own.replace(/^[.,]/, '0$&').replace(/^0+(?=\d)|[.,](?=.)/g, ''),
  write: (own) =>
    own && [unit, own.replace(/\B(?=(\d{3})+(?!\d))/g, delimiter), suffixUnit].filter(Boolean).join(' '),
  isOwn: (shown, index) =>
    /\d/.test(shown.charAt(index)) || /^\d[.,](?!\d)/.test(shown.slice(Math.max(index - 1, 0))),
});

/** Formats a value that was not typed into the field. */
export function showFormatted(format: TextFormat, value: string): string {
  const own = format.settle(format.read(value)).slice(0, format.capacity);
  if (own) return format.write(own);
  return format.opening.startsWith(value) ? value : '';
}
