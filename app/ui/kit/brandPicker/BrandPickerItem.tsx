import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface BrandPickerItemProps {
  label: string;
  image: ReactElement;
  isActive?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function BrandPickerItem({
  label,
  image,
  isActive = false,
  disabled = false,
  onPress,
}: BrandPickerItemProps) {
  const { primary400BG, secondary500BG, altBackground } = useThemedStyles();
  const idleBackground = disabled ? secondary500BG : altBackground;
  return (
    <StyledTouchableOpacity
      accessibilityLabel={label}
      aria-selected={isActive}
      disabled={disabled}
      style={[sharedLayoutStyles.rowCenter, styles.chip, isActive ? primary400BG : idleBackground]}
      onPress={onPress}
    >
      {image}
      <Typography size={14} colorVariant={isActive ? 'white' : 'PrimaryText'}>
        {label}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: { gap: 4, paddingHorizontal: 16, paddingVertical: 14, borderRadius: 200 },
});
