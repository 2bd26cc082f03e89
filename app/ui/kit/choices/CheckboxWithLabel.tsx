/*
 * Renders a checkbox that ticks itself on a press, without waiting for the parent. `toggle`
 * changes the local `isTicked` and reports the new state, while a change of the `isChecked` prop
 * overwrites the local state during the render. `isTicked` drives both the accessibility state and
 * the animated fill.
 */
import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ChoicePressable } from './ChoicePressable';
import { useChosenScale } from './useChosenScale';

export interface CheckboxWithLabelProps {
  isChecked?: boolean;
  /** Called with the new state, which the box shows at once. */
  onPress?: (isChecked: boolean) => void;
  text?: string;
  /** Replaces the text. */
  textComponent?: ReactElement;
  accessibilityLabel?: string;
  disabled?: boolean;
  size?: number;
  /**
   * Used for the border as well as for the fill; `primary400` if omitted.
   */
  fillColor?: string;
  unfillColor?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function CheckboxWithLabel({
  isChecked = false,
  onPress,
  text,
  textComponent,
  accessibilityLabel,
  disabled,
  size = 24,
  fillColor,
  unfillColor = 'transparent',
  testID,
  style,
}: CheckboxWithLabelProps) {
  const { primary400 } = useAppTheme();
  const color = fillColor ?? primary400;

  const [isTicked, setIsTicked] = useState(isChecked);
  // The prop is compared with its previous value, not with `isTicked`. Otherwise a press would be
  // undone in the next render whenever the parent had not yet updated `isChecked`.
  const [lastIsChecked, setLastIsChecked] = useState(isChecked);
  // After a press, `isTicked` is true while both `isChecked` and `lastIsChecked` are false, so
  // nothing is reset. If the parent then passes true, both states become true. A parent that keeps
  // passing false leaves the box ticked.
  if (lastIsChecked !== isChecked) {
    setLastIsChecked(isChecked);
    setIsTicked(isChecked);
  }
  // The mark stays mounted in either state; only this style depends on the tick, which lets the
  // change be animated in both directions.
  const fillStyle = useChosenScale(isTicked);

  const toggle = () => {
    setIsTicked(!isTicked);
    onPress?.(!isTicked);
  };

  return (
    <ChoicePressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      isChosen={isTicked}
      isDisabled={disabled}
      activeOpacity={0.8}
      testID={testID}
      style={[sharedLayoutStyles.rowCenter, style]}
      onPress={toggle}
    >
      <View
        style={[styles.box, { width: size, height: size, borderColor: color, backgroundColor: unfillColor }]}
      >
        <Animated.View style={[styles.fill, { backgroundColor: color }, fillStyle]}>
          <Typography icon={IconEnum.Mark} colorVariant={TextColorEnum.Alternative} />
        </Animated.View>
      </View>
      {textComponent ?? (!!text && <Typography style={styles.text}>{text}</Typography>)}
    </ChoicePressable>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 4 },
  // The negative margin covers the border.
  fill: { ...StyleSheet.absoluteFill, ...sharedLayoutStyles.center, margin: -1, borderRadius: 4 },
  text: { flexShrink: 1, marginLeft: 12 },
});
