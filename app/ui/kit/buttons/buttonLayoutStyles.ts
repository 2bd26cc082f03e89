export enum ButtonIconSizeEnum {
  Large = 'large',
  Medium = 'medium',
  Small = 'small',
}

export const iconSizeMap = {
  [ButtonIconSizeEnum.Large]: 32,
  [ButtonIconSizeEnum.Medium]: 24,
  [ButtonIconSizeEnum.Small]: 16,
} as const;

const square = <Size extends number>(size: Size) => ({ width: size, height: size, minHeight: size });

// Plain objects instead of a StyleSheet, because layouts of button rows calculate with these numbers.
export const iconButtonLayoutStyles = {
  common: { borderRadius: 16, paddingHorizontal: 0, paddingVertical: 0 },
  [ButtonIconSizeEnum.Large]: square(56),
  [ButtonIconSizeEnum.Medium]: square(44),
  [ButtonIconSizeEnum.Small]: square(32),
} as const;

export const buttonCommonStyles = {
  common: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 20,
    paddingHorizontal: 16,
    // Separates a text of several lines from the border.
    paddingVertical: 8,
    minHeight: 56,
    borderWidth: 1,
  },
  commonSecondary: { borderWidth: 1 },
} as const;
