/*
 * Renders the search field of the map card, which fades in on mount, with one button at its right
 * end. The text is controlled by the parent: `value` and `onChange` arrive in the spread props,
 * and the button clears the text through the same `onChange`. While there is nothing to clear, the
 * button is a disabled search icon.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { UXTapZone } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { keepFocusProps } from '@/ui/kit/forms/focus/keepFocus';
import { Input, type TextInputProps } from '@/ui/kit/forms/Input';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/**
 * Passed to the field as `endSpace`. The button stands 16 from the right and its icon has size 20,
 * which takes 36 of these 40.
 */
const BUTTON_SPACE = 40;

/**
 * `hideClearButton` is taken out here because it steers the button and is not a prop of `Input`.
 */
export function ShopTargetSearchInput({
  hideClearButton,
  style,
  ...inputProps
}: TextInputProps & { hideClearButton: boolean }) {
  const { search } = useLocale().translations.arvel;
  const { secondary500 } = useAppTheme();
  const { altBackground } = useThemedStyles();

  // No `entering` animation: in a browser it hides the field at first, and `autoFocus` fails on a hidden field.
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(1)), [opacity]);
  const fadeStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The spread comes after the defaults, so a caller can replace the placeholder or the return
  // key. `style` is taken out of it and merged last, or it would replace `styles.field` instead of
  // adding to it.
  return (
    <Animated.View style={[styles.row, altBackground, fadeStyle]}>
      <Input
        accessibilityLabel={search}
        placeholder={search}
        placeholderTextColor={secondary500}
        returnKeyType="search"
        autoCapitalize="sentences"
        endSpace={BUTTON_SPACE}
        {...inputProps}
        style={[styles.field, style]}
      />
      <StyledTouchableOpacity
        {...keepFocusProps}
        accessibilityLabel={hideClearButton ? search : localizedStrings.screenReader.clear}
        activeOpacity={0.3}
        hitSlop={UXTapZone}
        disabled={hideClearButton}
        style={styles.button}
        onPress={() => inputProps.onChange?.('')}
      >
        <Typography
          icon={hideClearButton ? IconEnum.Search : IconEnum.Delete}
          size={20}
          colorVariant="secondary400"
        />
      </StyledTouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', margin: 12, borderRadius: 12, overflow: 'hidden' },
  field: { paddingLeft: 16, paddingVertical: 12, borderBottomWidth: 0 },
  button: { position: 'absolute', right: 16 },
});
