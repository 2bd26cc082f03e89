import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

export interface ZeltoTelematicsInfoItemProps {
  icon: IconGlyph;
  value?: string | number;
  units?: string;
  isSmall?: boolean;
  isActive?: boolean;
  isAlarm?: boolean;
  /** Overrides the colours of `isActive` and `isAlarm`. */
  iconColorVariant?: TextColorName;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function ZeltoTelematicsInfoItem({
  icon,
  value,
  units,
  isSmall = false,
  isActive = false,
  isAlarm = false,
  iconColorVariant,
  containerStyle,
  textStyle,
  children,
}: ZeltoTelematicsInfoItemProps) {
  const calmColor = isActive ? 'primary400' : 'secondary500';
  return (
    <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8, containerStyle]}>
      <Typography
        icon={icon}
        size={isSmall ? 24 : 32}
        colorVariant={iconColorVariant ?? (isAlarm ? 'red300' : calmColor)}
      />
      <Typography size={isSmall ? 20 : 28} fontWeight={700} style={textStyle}>
        {value}
        {!!units && <Typography>{` ${units}`}</Typography>}
      </Typography>
      {children}
    </View>
  );
}
