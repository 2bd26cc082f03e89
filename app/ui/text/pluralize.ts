/**
 * The forms of a counted word, from the text tables. Russian gives three: for 1 and 21, for 2 to 4 and
 * 22 to 24, for the rest. One form is an English singular that takes an "s"; two are singular and plural.
 */
export type WordForms = readonly string[] | null | undefined;

// The picker wheels count while they turn, hence the worklets.
function getNounPluralForm(count: number): 0 | 1 | 2 {
  'worklet';
  const units = count % 10;
  const tens = count % 100;
  if (units === 1 && tens !== 11) return 0;
  return units > 1 && units < 5 && (tens < 10 || tens >= 20) ? 1 : 2;
}

/** The form for the count; with `showCount`, "5 машин". */
export function pluralize(count: number, forms: WordForms, showCount = false, delimiter = ' '): string {
  'worklet';
  let form: string | undefined;
  if (forms?.length === 1) form = forms[0] && count > 1 ? `${forms[0]}s` : forms[0];
  else if (forms?.length === 2) form = forms[count > 1 ? 1 : 0];
  else form = forms?.[getNounPluralForm(count)];

  // A count that has not come reads as a dash.
  return showCount
    ? `${Number.isNaN(Number(count ?? NaN)) ? '—' : count}${delimiter}${form ?? ''}`
    : (form ?? '');
}

/** Whole thousands up to a million agree with the number of thousands. */
function getVerbPluralForm(count: number): 0 | 1 | 2 {
  if (count > 1_000_000) return 2;
  const isWholeThousands = count > 1000 && count < 1_000_000 && count % 1000 === 0;
  const number = isWholeThousands ? count / 1000 : count;
  return String(number).endsWith('1000') ? 0 : getNounPluralForm(number);
}

/** The verb that goes with a count. A language with fewer than three forms has one for every count, the second. */
export const pluralizeVerb = (count: number, forms: readonly string[]): string | undefined =>
  forms.length < 3 ? forms[1] : forms[getVerbPluralForm(count)];
