import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface AccordionProps {
  /** A text, or an element that is drawn as it is. */
  label: ReactNode;
  children?: ReactNode;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
}

/** A section that its header shows and hides. Closed at first. */
export function Accordion({ label, children, style }: AccordionProps) {
  const themedStyles = useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Animated.View layout={LinearTransition}>
      <StyledTouchableOpacity
        aria-expanded={isOpen}
        style={[sharedLayoutStyles.rowCenterBetween, styles.header, themedStyles.secondary300BC]}
        onPress={() => setIsOpen(!isOpen)}
      >
        {typeof label === 'string' ? <Typography style={styles.label}>{label}</Typography> : label}
        <Typography icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown} size={20} />
      </StyledTouchableOpacity>
      {isOpen && (
        <Animated.View
          entering={FadeIn.delay(150)}
          exiting={FadeOut.duration(150)}
          style={[sharedLayoutStyles.mv8, style]}
        >
          {children}
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: 8, borderBottomWidth: 1 },
  label: { flex: 1, paddingRight: 8 },
});
