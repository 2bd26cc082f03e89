/*
 * Draws a section heading as a row with an optional circled number and the text, and adds a line
 * that depends on the level. The level also picks one text size, which the number and the text
 * share.
 */
import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS_ROUND, layoutPadding } from '@/services/constants/layout';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';
import { Row } from '@/ui/kit/cards/Row';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { HeadingBlockData } from './contentBlock';

/**
 * Other levels give undefined: the heading still renders, but without a size of its own.
 */
const sizes: Partial<Record<number, TextSize>> = { 1: 20, 2: 20, 3: 18, 4: 18 };

/** Level 3 has a line at the left edge of its container, level 4 has one below the text. */
export function Heading({ level, number, text }: HeadingBlockData) {
  const { primary400BC, primary400BG } = useThemedStyles();
  const size = sizes[level];
  // The number is turned into a boolean first, because a bare 0 would become a text child of the
  // row's view, which React Native rejects.
  return (
    <>
      <Row>
        {!!number && (
          <View style={[sharedLayoutStyles.center, sharedLayoutStyles.mr12, styles.circle, primary400BC]}>
            <Typography size={size}>{number}</Typography>
          </View>
        )}
        <Typography
          accessibilityRole="header"
          size={size}
          style={[sharedLayoutStyles.flexShrink, level === 3 && styles.indented, !!number && styles.numbered]}
        >
          {text}
        </Typography>
      </Row>
      {level === 3 && <View style={[styles.accent, primary400BG]} />}
      {level === 4 && <Divider />}
    </>
  );
}

/**
 * The accent is positioned absolutely, so it takes no room and stretches over the full height of
 * the parent view.
 */
const styles = StyleSheet.create({
  circle: { width: 34, height: 34, borderWidth: 1, borderRadius: BORDER_RADIUS_ROUND },
  indented: { marginLeft: 12 },
  numbered: { alignSelf: 'center', marginRight: 32 },
  accent: { position: 'absolute', top: 0, bottom: 0, left: layoutPadding, width: 2 },
});
