/** Two texts that belong together: a fact and its amount, or the words before and after an inserted value. */
export type TextPair = [string, string];

export type TitledText = { title: string; text?: string };

/** A page of the guide to the Zavoz unit; `type` selects its layout and is no text to translate. */
export type GuideStep = { title?: string; subtitle?: string } & (
  { type: 'simple'; text: string } | { type: 'list'; text: string[] }
);

/** A page of the guide to the maker's own telematics. */
export type GuidePage = { title?: string; subtitle?: string; text: string[] };

/**
 * The form that a translation must have: the same keys at every depth, with words of its own.
 * Lists may differ in length, since languages have different numbers of plural forms.
 */
export type TextsLike<English> = English extends GuideStep['type']
  ? English
  : English extends string
    ? string
    : { [Key in keyof English]: TextsLike<English[Key]> };
