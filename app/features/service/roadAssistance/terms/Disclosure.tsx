import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

interface DisclosureProps {
  label: string;
  headerStyle: StyleProp<ViewStyle>;
  contentStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Disclosure({ label, headerStyle, contentStyle, children }: DisclosureProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <StyledTouchableOpacity
        aria-expanded={isOpen}
        hitSlop={UXTapZone}
        style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8, headerStyle]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typography size={14} colorVariant="primary300">
          {label}
        </Typography>
        <Typography
          icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown}
          size={20}
          colorVariant="primary300"
        />
      </StyledTouchableOpacity>
      {isOpen && (
        <Animated.View entering={FadeInDown} exiting={FadeOutUp} style={contentStyle}>
          {children}
        </Animated.View>
      )}
    </View>
  );
}
