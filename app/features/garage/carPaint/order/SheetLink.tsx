/*
 * Renders a text link that is centred in its parent. `hitSlop` lets taps just outside the text
 * count too, and the caller decides through `onPress` what a tap does.
 */
import { StyleSheet } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';

export const SheetLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <StyledTouchableOpacity hitSlop={UXTapZone} style={styles.link} onPress={onPress}>
    <Typography colorVariant="primary400" fontWeight={600}>
      {text}
    </Typography>
  </StyledTouchableOpacity>
);

const styles = StyleSheet.create({ link: { alignSelf: 'center', marginTop: 16 } });
