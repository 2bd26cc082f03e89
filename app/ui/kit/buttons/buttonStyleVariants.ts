/*
 * Defines the button variants, their fixed traits and the string keys that combine a variant with
 * a state. Style and colour tables are built with `getButtonStyleKey` and looked up with it too,
 * so both sides agree on the format of a key.
 */
import { assertNever } from '@/services/utils/assertNever';

/** The first seven are filled, the others are outlined. */
export enum ButtonStyleVariantEnum {
  Primary = 'Primary',
  Black = 'Black',
  White = 'White',
  WhiteBlack = 'WhiteBlack',
  WhitePrimary = 'WhitePrimary',
  WhiteSecondary = 'WhiteSecondary',
  Red = 'Red',
  Secondary = 'Secondary',
  SecondaryBlack = 'SecondaryBlack',
  SecondaryWhiteBlack = 'SecondaryWhiteBlack',
  SecondaryWhite = 'SecondaryWhite',
  SecondaryRed = 'SecondaryRed',
}

/**
 * The template type turns the enum into its plain string values, so tables can use `Red` as a key
 * without the enum.
 */
type Variant = `${ButtonStyleVariantEnum}`;

/** Variant and state: the keys of all colour tables for buttons. */
export type ButtonStyleKey = Variant | `${Variant}-pressed` | `${Variant}-disabled`;

interface VariantTraits {
  isFilled: boolean;
  /** Whether the button itself is light, so that its content must be dark or coloured. */
  isLight: boolean;
}

const variantTraits: Record<Variant, VariantTraits> = {
  Primary: { isFilled: true, isLight: false },
  Black: { isFilled: true, isLight: false },
  White: { isFilled: true, isLight: true },
  WhiteBlack: { isFilled: true, isLight: true },
  WhitePrimary: { isFilled: true, isLight: true },
  WhiteSecondary: { isFilled: true, isLight: true },
  Red: { isFilled: true, isLight: false },
  Secondary: { isFilled: false, isLight: true },
  SecondaryBlack: { isFilled: false, isLight: true },
  SecondaryWhiteBlack: { isFilled: false, isLight: true },
  SecondaryWhite: { isFilled: false, isLight: true },
  SecondaryRed: { isFilled: false, isLight: true },
};

/**
 * The type promises a row for each variant, but a value from untyped code may have none. If
 * `assertNever` returns, the trait counts as false.
 */
function getTrait(variant: ButtonStyleVariantEnum, trait: keyof VariantTraits): boolean {
  const traits: VariantTraits | undefined = variantTraits[variant];
  if (!traits) assertNever(variant as never);
  return traits?.[trait] ?? false;
}

/**
 * True for all filled variants, such as Red, and not just for `Primary`.
 */
export const getIsPrimaryButton = (variant: ButtonStyleVariantEnum) => getTrait(variant, 'isFilled');
export const getIsLightStyle = (variant: ButtonStyleVariantEnum) => getTrait(variant, 'isLight');

export function getButtonStyleKey(
  variant: ButtonStyleVariantEnum,
  options?: { pressed?: boolean; disabled?: boolean },
): ButtonStyleKey {
  'worklet';
  // Disabled is tested first, so a Red button that is both pressed and disabled gets
  // `Red-disabled`. The function is a worklet, so animated styles can call it on the UI thread.
  if (options?.disabled) return `${variant}-disabled`;
  if (options?.pressed) return `${variant}-pressed`;
  return variant;
}

/**
 * Renames the keys but keeps the exact value types: `RedPressed` has the type `Red-pressed`.
 * `Object.fromEntries` loses this link, hence the cast below.
 */
type ButtonStyleKeys = {
  readonly [
    Key in ButtonStyleKey as Key extends `${infer V}-pressed`
      ? `${V}Pressed`
      : Key extends `${infer V}-disabled`
        ? `${V}Disabled`
        : Key
  ]: Key;
};

/** All style keys by name: `PrimaryPressed` is "Primary-pressed". */
export const buttonStyleKeys = Object.fromEntries(
  Object.values(ButtonStyleVariantEnum).flatMap((variant) => [
    [variant, variant],
    [`${variant}Pressed`, getButtonStyleKey(variant, { pressed: true })],
    [`${variant}Disabled`, getButtonStyleKey(variant, { disabled: true })],
  ]),
) as ButtonStyleKeys;
