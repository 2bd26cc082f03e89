/**
 * The forms of a counted word, from the text tables. Russian has three: for 1 and 21, for 2 to 4 and 22 to 24, and
 * for the rest. One form is an English singular that gets an "s"; two forms are singular and plural.
 */
export type WordForms = readonly string[] | null | undefined;

// Worklets, because the picker wheels call these during their animation.
function getNounPluralForm(count: number): 0 | 1 | 2 {
  'worklet';
  const units = count % 10;
  const tens = count % 100;
  if (units === 1 && tens !== 11) return 0;
  return units > 1 && units < 5 && (tens < 10 || tens >= 20) ? 1 : 2;
}

/** The word form for the count; with `showCount` also the count: "5 машин". */
export function pluralize(count: number, forms: WordForms, showCount = false, delimiter = ' '): string {
  'worklet';
  let form: string | undefined;
  if (forms?.length === 1) form = forms[0] && count > 1 ? `${forms[0]}s` : forms[0];
  else if (forms?.length === 2) form = forms[count > 1 ? 1 : 0];
  else form = forms?.[getNounPluralForm(count)];

  // A missing count is shown as a dash.
  return showCount
    ? `${Number.isNaN(Number(count ?? NaN)) ? '—' : count}${delimiter}${form ?? ''}`
    : (form ?? '');
}

/** For whole thousands up to a million, the number of thousands decides. */
function getVerbPluralForm(count: number): 0 | 1 | 2 {
  if (count > 1_000_000) return 2;
  const isWholeThousands = count > 1000 && count < 1_000_000 && count % 1000 === 0;
  const number = isWholeThousands ? count / 1000 : count;
  return String(number).endsWith('1000') ? 0 : getNounPluralForm(number);
}

/** The verb form for a count. Languages with fewer than three forms use the second one for every count. */
export const pluralizeVerb = (count: number, forms: readonly string[]): string | undefined =>
  forms.length < 3 ? forms[1] : forms[getVerbPluralForm(count)];
