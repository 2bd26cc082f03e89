/*
 * Wraps the library's keyboard-aware scroll view with the padding and the keyboard behaviour of a
 * form. The library scrolls to the focused field; this component records the scroll offset, the
 * content height and the keyboard height, and scrolls to a position calculated from them when the
 * keyboard is about to hide. The records are refs and a local variable, so that scrolling does not
 * cause renders.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { ScrollView } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
  KeyboardEvents,
} from 'react-native-keyboard-controller';

import { layoutPadding, screenHeight } from '@/services/constants/layout';

import { getOffsetAfterKeyboard, KEYBOARD_MARGIN } from './getOffsetAfterKeyboard';

export interface ScrollViewContainerProps extends KeyboardAwareScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Makes the content at least as high as the screen, so that a `Spacer` can move the rest to the bottom. */
  isFlex?: boolean;
  isModal?: boolean;
  withPaddings?: boolean;
}

/** The scroll view of a form. Keeps the focused field visible above the keyboard. */
export function ScrollViewContainer({
  ref,
  isFlex = false,
  isModal = false,
  withPaddings = true,
  contentContainerStyle,
  onScroll,
  onContentSizeChange,
  ...scrollViewProps
}: ScrollViewContainerProps) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  // Gives the parent the same scroll view while the component keeps a ref of its own, which the
  // hide listener needs even if no `ref` is passed.
  useImperativeHandle(ref, () => scrollView.current as ScrollView);

  const offset = useRef(0);
  const contentHeight = useRef(0);

  // Subscribes once. The listeners read the refs when an event arrives, so they see current values
  // despite the empty dependency list. The height is remembered from the last show event for use
  // when hiding.
  useEffect(() => {
    let keyboardHeight = 0;
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', ({ height }) => {
        keyboardHeight = height;
      }),
      KeyboardEvents.addListener('keyboardWillHide', () =>
        scrollView.current?.scrollTo({
          y: getOffsetAfterKeyboard({
            offset: offset.current,
            contentHeight: contentHeight.current,
            keyboardHeight,
            screenHeight,
          }),
        }),
      ),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // `disableScrollOnKeyboardHide` turns off the library's own scrolling back, which would compete
  // with the hide listener above. The props after the spread combine the caller's values with the
  // ones this component needs, so they must stay behind it.
  return (
    <KeyboardAwareScrollView
      mode="layout"
      bottomOffset={KEYBOARD_MARGIN}
      disableScrollOnKeyboardHide
      scrollsToTop={false}
      scrollToOverflowEnabled
      scrollEventThrottle={16}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      ref={scrollView}
      contentContainerStyle={[
        {
          flexGrow: isFlex ? 1 : 0,
          paddingTop: isModal ? 16 : 24,
          paddingHorizontal: withPaddings ? layoutPadding : 0,
        },
        contentContainerStyle,
      ]}
      onContentSizeChange={(width, height) => {
        contentHeight.current = height;
        onContentSizeChange?.(width, height);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    />
  );
}
