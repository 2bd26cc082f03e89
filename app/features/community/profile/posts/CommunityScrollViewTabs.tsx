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

interface CommunityScrollViewTabsProps extends ScrollViewProps {
  activeSection: number;
  onChangeSection: (section: number) => void;
}

/** A pager that makes a page of each child, follows the active section and reports a swipe. */
export function CommunityScrollViewTabs({
  activeSection,
  onChangeSection,
  children,
  ...scrollProps
}: CommunityScrollViewTabsProps) {
  const pager = useRef<ScrollView>(null);
  const restingPage = useRef(activeSection);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const { listProps, cardStyle } = getCardSnapping(screenWidth, 0);

  useEffect(() => {
    pager.current?.scrollTo({ x: activeSection * screenWidth, animated: true });
  }, [activeSection]);

  const jumpToActivePage = () => {
    pager.current?.scrollTo({ x: activeSection * screenWidth, animated: false });
    setIsLaidOut(true);
  };

  // A browser does not tell when a fling ends, so the arrival at another page is watched for.
  const watchArrival = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const page = Math.round(contentOffset.x / screenWidth);
    const hasArrived = Math.abs(contentOffset.x - page * screenWidth) < 2;
    // Under another screen a browser's pager has neither width nor offset.
    if (!isLaidOut || !layoutMeasurement.width || !hasArrived || page === restingPage.current) return;
    restingPage.current = page;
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
        onScroll={watchArrival}
        onMomentumScrollEnd={watchArrival}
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

const fadingIn = {
  transitionProperty: 'opacity',
  transitionDelay: 500,
  transitionDuration: 300,
} satisfies CSSTransitionProperties;

const styles = StyleSheet.create({ page: { width: screenWidth } });
