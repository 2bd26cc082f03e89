import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface ElementWithActiveBorderProps extends ComponentProps<typeof StyledTouchableOpacity> {
  isActive: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ElementWithActiveBorder({
  isActive,
  containerStyle,
  style,
  ...pressableProps
}: ElementWithActiveBorderProps) {
  const { primary400, secondary300 } = useAppTheme();
  return (
    <View style={[styles.frame, { borderColor: isActive ? primary400 : secondary300 }, containerStyle]}>
      <StyledTouchableOpacity
        aria-checked={isActive}
        hitSlop={UXTapZone}
        {...pressableProps}
        style={[styles.content, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderRadius: 16, padding: 3 },
  content: { flexGrow: 1, borderRadius: 11, overflow: 'hidden' },
});
