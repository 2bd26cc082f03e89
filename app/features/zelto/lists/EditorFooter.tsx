/*
 * Draws the submit button of an editor in an animated container whose bottom padding follows the
 * keyboard. The caller controls the button through `disabled` and `isLoading`; nothing about the
 * request is stored here.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getBottomInset } from '@/services/utils/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonStyleVariantEnum, getButtonStyleKey } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { useButtonTextColorMap } from '@/ui/kit/buttons/buttonThemedStyles';
import { TELEGRAM_ANDROID_TIMING_CONFIG } from '@/ui/kit/keyboard/keyboardTiming';
import { useKeyboardAnimation } from '@/ui/kit/keyboard/useKeyboardAnimation';
import type { IconGlyph } from '@/ui/theme/icons';

import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

interface EditorFooterProps {
  text: string;
  icon?: IconGlyph;
  disabled?: boolean;
  /**
   * Swaps the text and icon for a spinner and sets `aria-busy`. It doesn't set `disabled`, which
   * the caller passes separately. The accessibility label keeps the text meanwhile.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/** A button above the keyboard. The scrollable content above it needs `contentAboveFooter`. */
export function EditorFooter({
  text,
  icon,
  disabled = false,
  isLoading = false,
  onPress,
}: EditorFooterProps) {
  const { footer } = useZeltoTelematicsSharedStyles();
  // `ButtonText` receives `disabled` itself, but the spinner needs an explicit color, so it is
  // looked up here for the same state.
  const color = useButtonTextColorMap()[getButtonStyleKey(ButtonStyleVariantEnum.Primary, { disabled })];
  const inset = getBottomInset(useSafeAreaInsets());
  const { height } = useKeyboardAnimation();
  // The padding is the keyboard height plus the bottom inset: a height of 300 and an inset of 34
  // give 334, and a height of 0 leaves 34, which keeps the button clear of the screen's edge.
  const keyboardOffset = useAnimatedStyle(() => ({
    paddingBottom: withTiming(height.get() + inset, TELEGRAM_ANDROID_TIMING_CONFIG),
  }));

  return (
    <Animated.View style={[footer, keyboardOffset]}>
      <Button
        accessibilityLabel={text}
        aria-busy={isLoading}
        disabled={disabled}
        style={styles.button}
        onPress={onPress}
      >
        {isLoading ? (
          <ActivityIndicator size={16} color={color} />
        ) : (
          <>
            <ButtonText doNotFlex disabled={disabled} size={16} fontWeight={600}>
              {text}
            </ButtonText>
            {!!icon && <ButtonText doNotFlex disabled={disabled} icon={icon} size={24} />}
          </>
        )}
      </Button>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ button: { justifyContent: 'center', gap: 8 } });
