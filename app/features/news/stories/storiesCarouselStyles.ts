import { StyleSheet } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

const { flexGrow0, forceFullWidth, mt16, mv16 } = sharedLayoutStyles;

/** Where a strip of stories stands; those of full width reach out of a padded page. */
export const storiesCarouselStyles = StyleSheet.create({
  basic: flexGrow0,
  fullWidth: { ...flexGrow0, ...forceFullWidth, ...mv16 },
  mt16: { ...flexGrow0, ...mt16 },
  fullWidthMT16: { ...flexGrow0, ...forceFullWidth, ...mt16 },
});
