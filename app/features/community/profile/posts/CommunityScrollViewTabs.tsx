/*
 * Keeps a horizontal pager and the caller's activeSection in step, in both directions. A new
 * activeSection scrolls the pager, and a pager that reaches another page reports it through
 * onChangeSection. The content stays transparent until it has a size and has jumped to the active
 * page, so that the jump is not seen.
 */
import { Children, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { screenWidth } from '@/services/constants/layout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getCardSnapping } from '@/ui/media/carousel/cardSnapping';

/**
 * Props set after the spread win, so a caller's onScroll, onMomentumScrollEnd or
 * onContentSizeChange has no effect.
 */
interface CommunityScrollViewTabsProps extends ScrollViewProps {
  activeSection: number;
  onChangeSection: (section: number) => void;
}

/** Pager with one page per child. */
export function CommunityScrollViewTabs({
  activeSection,
  onChangeSection,
  children,
  ...scrollProps
}: CommunityScrollViewTabsProps) {
  const pager = useRef<ScrollView>(null);
  // The last page reached, not the one requested. After a press on tab 1 it stays 0 until the
  // pager arrives; if it were 1 at once, the first scroll events near offset 0 would be reported
  // as a swipe back to page 0.
  const currentPage = useRef(activeSection);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const { listProps, cardStyle } = getCardSnapping(screenWidth, 0);

  useEffect(() => {
    pager.current?.scrollTo({ x: activeSection * screenWidth, animated: true });
  }, [activeSection]);

  // The effect above can run before the content is wide enough to scroll, so the start position is
  // set here, once the size is known.
  const jumpToActivePage = () => {
    pager.current?.scrollTo({ x: activeSection * screenWidth, animated: false });
    setIsLaidOut(true);
  };

  // Checked on every scroll event, as browsers have no event for the end of a fling.
  const reportPageChange = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // With a width of 390, offset 389 is page 1 and has arrived, being 1 away. Offset 300 also
    // rounds to page 1, but is 90 away and is ignored.
    const page = Math.round(contentOffset.x / screenWidth);
    const hasArrived = Math.abs(contentOffset.x - page * screenWidth) < 2;
    // In the browser, width and offset are 0 while another screen covers the pager.
    if (!isLaidOut || !layoutMeasurement.width || !hasArrived || page === currentPage.current) return;
    currentPage.current = page;
    onChangeSection(page);
  };

  return (
    <Animated.View style={[sharedLayoutStyles.flex, fadingIn, { opacity: isLaidOut ? 1 : 0 }]}>
      <ScrollView
        {...listProps}
        {...scrollProps}
        ref={pager}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={jumpToActivePage}
        onScroll={reportPageChange}
        onMomentumScrollEnd={reportPageChange}
      >
        {Children.map(children, (child, index) => (
          <View aria-hidden={index !== activeSection} style={[styles.page, cardStyle]}>
            <View style={StyleSheet.absoluteFill}>{child}</View>
          </View>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * After layout, the pages stay hidden for another 500 ms and then fade in over 300 ms.
 */
const fadingIn = {
  transitionProperty: 'opacity',
  transitionDelay: 500,
  transitionDuration: 300,
} satisfies CSSTransitionProperties;

const styles = StyleSheet.create({ page: { width: screenWidth } });
