/** Each value names a field of `AppTheme`, a themed style and a fixed text colour style. */
export const TextColorEnum = {
  Primary: 'PrimaryText',
  /** Hints, captions, disabled texts. */
  Secondary: 'SecondaryText',
  /** On accent-coloured or inverted backgrounds. */
  Alternative: 'AlternativeText',
} as const;

export type TextColor = (typeof TextColorEnum)[keyof typeof TextColorEnum];
