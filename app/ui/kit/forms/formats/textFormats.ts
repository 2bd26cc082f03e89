/**
 * How a field writes what the user types. A shown text holds the user's own characters and the
 * punctuation that the format puts around them.
 */
export interface TextFormat {
  /** How many own characters fit. */
  capacity: number;
  /**
   * The own characters in a text from elsewhere: typed, pasted, filled in by the system, stored. They
   * will follow those `before`.
   */
  read: (text: string, before?: string) => string;
  /** What is left of the own characters once they stand together. It keeps those behind the caret. */
  settle: (own: string) => string;
  write: (own: string) => string;
  isOwn: (shown: string, index: number) => boolean;
  /** What the user may begin with although the format would put it there. */
  opening: string;
}

export interface MaskOptions {
  /** What the letters of the mask stand for. */
  translation?: Record<string, RegExp>;
}

const defaultTranslation: Record<string, RegExp> = { 9: /\d/, A: /\p{L}/u };

/** In a mask, 9 is a digit and A a letter; every other character is written as it is. */
export function createMask(mask: string, { translation }: MaskOptions = {}): TextFormat {
  const meanings = { ...defaultTranslation, ...translation };
  const slots = [...mask].map((character) => meanings[character]);
  const accepted = slots.filter((slot) => slot !== undefined);
  const opening = mask.slice(0, Math.max(slots.findIndex(Boolean), 0));
  const countryCode = /^\+\d+/.exec(opening)?.[0];

  // Digits alone are a whole number: the fraction of a pasted one must not join it.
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

/** Phone numbers arrive with the country code, with the trunk prefix 8 in its place, or without either. */
function createPhoneReader(countryCode: string, length: number): Pick<TextFormat, 'read' | 'settle'> {
  return {
    read: (text) => {
      const digits = text.replace(/\D/g, '');
      if (text.trimStart().startsWith(countryCode)) return digits.slice(countryCode.length - 1);
      return digits.length === length + 1 && /^[78]/.test(digits) ? digits.slice(1) : digits;
    },
    // No area code begins with 79 or 89: such a number has been typed with its prefix.
    settle: (own) => (own.length > length && /^[78]9/.test(own) ? own.slice(1) : own),
  };
}

/**
 * A number as people write it, with its thousands together and a point before the fraction. Three digits behind
 * a separator are thousands: the fields for numbers take whole ones.
 */
export const tidyNumber = (text: string): string =>
  text.replace(/(?<=\d)(?<!\b0)[.,\s](?=\d{3}(?!\d))/g, '').replace(',', '.');

const dropFraction = (text: string) => tidyNumber(text).replace(/\.\d.*$/s, '');

export interface MoneyOptions {
  /** Amounts are whole. */
  precision?: 0;
  /** Between thousands. */
  delimiter?: string;
  /** Before the amount. */
  unit?: string;
  /** After the amount. */
  suffixUnit?: string;
}

/** Amounts are whole. A point behind one is kept, so that the kopecks typed after it do not join the roubles. */
export const createMoneyFormat = ({
  delimiter = ' ',
  unit = '',
  suffixUnit = '',
}: MoneyOptions = {}): TextFormat => ({
  // The largest number of digits that a number holds exactly.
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

/** How the format shows a value that did not come from its field. */
export function showFormatted(format: TextFormat, value: string): string {
  const own = format.settle(format.read(value)).slice(0, format.capacity);
  if (own) return format.write(own);
  return format.opening.startsWith(value) ? value : '';
}
