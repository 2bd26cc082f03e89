/**
 * One palette for each brand, light and dark. Keys ending in 100 to 800 are shades: higher numbers have more contrast
 * to the page, and `secondary100` is the page itself.
 */
const lightNeutrals = {
  secondary50: '#f2f5f8',
  secondary100: '#FFFFFF',
  secondary200: '#F1F3F8',
  secondary300: '#E1E4EC',
  secondary400: '#D4D7DF',
  secondary500: '#7F8496',
  secondary600: '#373E46',
  secondary700: '#293038',
  secondary800: '#12151B',
  primaryTextColor: '#293038',
  alternativeTextColor: '#FFFFFF',
  secondaryTextColor: '#7F8496',
  backgroundColor: '#FFFFFF',
  transparent: 'transparent',
  green100: '#E6F5D4',
  green200: '#69C400',
  red100: '#FFE3E4',
  red200: '#FF7A72',
  red300: '#FF695F',
  warning: '#FFB800',
  danger: '#F39222',
};

const darkNeutrals: typeof lightNeutrals = {
  secondary50: '#12151B',
  secondary100: '#1A1E25',
  secondary200: '#242935',
  secondary300: '#323945',
  secondary400: '#4E5665',
  secondary500: '#787D8E',
  secondary600: '#D8DCE4',
  secondary700: '#E9EBEF',
  secondary800: '#FFFFFF',
  primaryTextColor: '#E9EBEF',
  alternativeTextColor: '#1A1E25',
  secondaryTextColor: '#6E7383',
  backgroundColor: '#1A1E25',
  transparent: 'transparent',
  green100: '#243510',
  green200: '#5BA900',
  red100: '#49201E',
  red200: '#F86E65',
  red300: '#EB5F56',
  warning: '#FFB800',
  danger: '#F39222',
};

/** First brand, light. Also used for fixed colours that do not follow the theme. */
export const COLORS = {
  primary100: '#E5EFFF',
  primary200: '#CADFFF',
  primary300: '#61A0FF',
  primary400: '#3683F6',
  primary500: '#2676EE',
  ...lightNeutrals,
};

export type Palette = Readonly<typeof COLORS>;

export const DARK_COLORS: Palette = {
  primary100: '#13253F',
  primary200: '#84B3F9',
  primary300: '#4D90F4',
  primary400: '#357AE1',
  primary500: '#2A6ED5',
  ...darkNeutrals,
};

export const LUNARO_COLORS: Palette = {
  primary100: '#E0F8FF',
  primary200: '#BBE7F4',
  primary300: '#67BDD2',
  primary400: '#63AEC1',
  primary500: '#2F98B3',
  ...lightNeutrals,
};

export const DARK_LUNARO_COLORS: Palette = {
  primary100: '#113C47',
  primary200: '#BBE7F4',
  primary300: '#49C7E7',
  primary400: '#63AEC1',
  primary500: '#27A6C6',
  ...darkNeutrals,
};
