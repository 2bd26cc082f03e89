import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ChoicePressable } from '@/ui/kit/choices/ChoicePressable';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface ColorInfoProps {
  color?: string;
  /** The colour's name. */
  children?: string;
  size?: number;
  /** Whether the colour is selected. */
  activeColor?: boolean;
  hideText?: boolean;
  /** Makes the circle a checkbox. */
  onPress?: () => void;
}

/** A colour of a car: a circle with its name. */
export function ColorInfo({
  color,
  children,
  size = 16,
  activeColor = false,
  hideText = false,
  onPress,
}: ColorInfoProps) {
  const { primary400, secondary400 } = useAppTheme();
  const isWhite = !!color?.toLowerCase().includes('#fff');
  const circleStyle = [
    { width: size, height: size, borderRadius: size / 2, backgroundColor: color },
    // The thin border makes white visible on a light background, and black on a dark one.
    activeColor
      ? { borderColor: primary400, borderWidth: isWhite ? 1 : 2 }
      : { borderColor: secondary400, borderWidth: StyleSheet.hairlineWidth },
  ];

  return (
    <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap4]}>
      {onPress ? (
        <ChoicePressable
          accessibilityRole="checkbox"
          accessibilityLabel={children}
          isChosen={activeColor}
          style={[sharedLayoutStyles.center, circleStyle]}
          onPress={onPress}
        >
          {activeColor && (
            <Typography icon={IconEnum.Mark} size={20} colorVariant={isWhite ? 'black' : 'white'} />
          )}
        </ChoicePressable>
      ) : (
        <View style={circleStyle} />
      )}
      {!hideText && (
        <Typography size={14} style={sharedLayoutStyles.flexShrink}>
          {children}
        </Typography>
      )}
    </View>
  );
}
