import { StyleSheet } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

const { flexGrow0, forceFullWidth, mt16, mv16 } = sharedLayoutStyles;

/** The `fullWidth` styles have negative margins for pages with horizontal padding. */
export const storiesCarouselStyles = StyleSheet.create({
  basic: flexGrow0,
  fullWidth: { ...flexGrow0, ...forceFullWidth, ...mv16 },
  mt16: { ...flexGrow0, ...mt16 },
  fullWidthMT16: { ...flexGrow0, ...forceFullWidth, ...mt16 },
});
