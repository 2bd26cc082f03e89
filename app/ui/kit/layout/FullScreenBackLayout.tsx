import type { ReactElement, ReactNode, Ref } from 'react';
import {
  type ScrollViewProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { KeyboardAwareScrollView } from '@/ui/kit/keyboard/KeyboardAwareScrollView';
import type { ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useEffectsStyles } from '@/ui/theme/useEffectsStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { EffectsBackground } from './EffectsBackground';
import { sharedLayoutStyles } from './sharedLayoutStyles';
import { TopBar, type TopBarProps } from './TopBar';
import { useSafeAreaStyles } from './useSafeAreaStyles';

type ScrollingBodyProps = Pick<
  ScrollViewProps,
  'refreshControl' | 'onScroll' | 'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'overScrollMode'
>;

export interface FullScreenBackLayoutProps
  extends
    ScrollingBodyProps,
    Pick<TopBarProps, 'title' | 'titleNumberOfLines' | 'isBackHidden' | 'onBackClick'> {
  /** The ref of the body; not supported by the keyboard-aware one. */
  ref?: Ref<ScrollView> | Ref<Animated.ScrollView> | Ref<View>;
  /** For long titles: limits the title to the space between the arrow and the right slot. */
  fixTitleOverflow?: boolean;
  rightTitleStyle?: StyleProp<ViewStyle>;
  /** Replaces the top bar. */
  renderTopBar?: ReactElement | null;
  withSafeArea?: boolean;
  withSafeAreaBottom?: boolean;
  colorVariant?: ThemedViewStyleName;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the background of the effects theme. */
  useEffectsTheme?: boolean;
  /** Uses the short picture, fixed behind the top bar, instead of the long one that scrolls with the body. */
  isBackgroundStaticImage?: boolean;
  /** The type of the body: the first of these that is set. Without any, it is a plain view. */
  useKeyboardAwareScrollView?: boolean;
  useAnimatedScrollView?: boolean;
  useScrollView?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The standard screen: themed background, safe area, top bar, body. */
export function FullScreenBackLayout({
  ref,
  title,
  titleNumberOfLines,
  isBackHidden,
  onBackClick,
  fixTitleOverflow = false,
  rightTitleStyle,
  renderTopBar,
  withSafeArea = true,
  withSafeAreaBottom = false,
  colorVariant = 'commonBackground',
  containerStyle,
  useEffectsTheme: showsEffects = true,
  isBackgroundStaticImage = false,
  useKeyboardAwareScrollView: isKeyboardAware = false,
  useAnimatedScrollView: isAnimated = false,
  useScrollView: isScrolling = false,
  contentContainerStyle,
  testID,
  children,
  ...scrollingProps
}: FullScreenBackLayoutProps) {
  const themedStyles = useThemedStyles();
  const effectsStyles = useEffectsStyles();
  const safeAreaStyles = useSafeAreaStyles();
  const { noEffects } = useAppTheme();

  const hasEffects = !noEffects && showsEffects;
  const hasLongPicture = hasEffects && !isBackgroundStaticImage;

  const content = (
    <>
      {hasLongPicture && <EffectsBackground variant="long" />}
      {children}
    </>
  );
  const scrollViewProps = {
    keyboardShouldPersistTaps: 'handled' as const,
    ...scrollingProps,
    scrollEventThrottle: 16,
    style: sharedLayoutStyles.flex,
    contentContainerStyle: [
      hasEffects && sharedLayoutStyles.pt16,
      sharedLayoutStyles.flexGrow,
      contentContainerStyle,
    ],
    testID: testID && `${testID}.SCROLL_VIEW`,
  };

  const renderBody = () => {
    if (isKeyboardAware) {
      return <KeyboardAwareScrollView {...scrollViewProps}>{content}</KeyboardAwareScrollView>;
    }
    if (isAnimated) {
      return (
        <Animated.ScrollView ref={ref as Ref<Animated.ScrollView>} {...scrollViewProps}>
          {content}
        </Animated.ScrollView>
      );
    }
    if (isScrolling) {
      return (
        <ScrollView ref={ref as Ref<ScrollView>} {...scrollViewProps}>
          {content}
        </ScrollView>
      );
    }
    return (
      <View ref={ref as Ref<View>} style={[sharedLayoutStyles.flex, contentContainerStyle]}>
        {content}
      </View>
    );
  };

  return (
    <View
      testID={testID}
      style={[
        sharedLayoutStyles.flex,
        themedStyles[colorVariant],
        withSafeArea && safeAreaStyles.paddingTop,
        withSafeAreaBottom && safeAreaStyles.paddingBottom,
        containerStyle,
      ]}
    >
      {hasEffects && isBackgroundStaticImage && <EffectsBackground variant="short" />}
      {renderTopBar ?? (
        <TopBar
          title={title}
          titleNumberOfLines={titleNumberOfLines}
          isBackHidden={isBackHidden}
          onBackClick={onBackClick}
          titleStyle={fixTitleOverflow && [styles.titleInRow, isBackHidden && styles.titleWithoutArrow]}
          rightContentStyle={[fixTitleOverflow && styles.rightSlot, rightTitleStyle]}
        />
      )}
      {hasLongPicture && <View style={effectsStyles.commonBGWithBottomBorder} />}
      {renderBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  titleInRow: { position: 'relative', flex: 1, marginHorizontal: 0 },
  titleWithoutArrow: { marginLeft: 34 },
  /** As wide as the arrow on the left, to keep the title centred. */
  rightSlot: { width: 24 },
});
