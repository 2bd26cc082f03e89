/** Each value is a key of `AppTheme`, of the themed styles and of the fixed text colours. */
export const TextColorEnum = {
  Primary: 'PrimaryText',
  /** For hints, captions and disabled texts. */
  Secondary: 'SecondaryText',
  /** For accent-coloured or inverted backgrounds. */
  Alternative: 'AlternativeText',
} as const;

export type TextColor = (typeof TextColorEnum)[keyof typeof TextColorEnum];
