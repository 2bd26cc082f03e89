/** Two texts that belong together: a label and its value, or the text before and after an inserted value. */
export type TextPair = [string, string];

export type TitledText = { title: string; text?: string };

/** A page of the guide to the Zavoz unit. `type` selects its layout and is not translated. */
export type GuideStep = { title?: string; subtitle?: string } & (
  { type: 'simple'; text: string } | { type: 'list'; text: string[] }
);

/** A page of the guide to the manufacturer's telematics. */
export type GuidePage = { title?: string; subtitle?: string; text: string[] };

/**
 * The type of a translation: the same keys as in English, with other texts. Lists may have another length,
 * because languages have different numbers of plural forms.
 */
export type TextsLike<English> = English extends GuideStep['type']
  ? English
  : English extends string
    ? string
    : { [Key in keyof English]: TextsLike<English[Key]> };
