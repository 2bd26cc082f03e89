import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ActivityIndicator, type ActivityIndicatorProps } from './ActivityIndicator';

export interface ElementWithLoaderProps
  extends PropsWithChildren, Pick<ActivityIndicatorProps, 'size' | 'color'> {
  isLoading: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  activityContainerStyle?: StyleProp<ViewStyle>;
  activityStyle?: StyleProp<ViewStyle>;
}

export function ElementWithLoader({
  isLoading,
  children,
  containerStyle,
  activityContainerStyle,
  activityStyle,
  size = 'small',
  color,
}: ElementWithLoaderProps) {
  const { primary400 } = useAppTheme();
  const backgroundColor = getHexOpacity(useThemedStyles().commonBackground.backgroundColor, 80);

  return (
    <View style={containerStyle}>
      {children}
      {isLoading && (
        <View
          style={[
            StyleSheet.absoluteFill,
            sharedLayoutStyles.center,
            { backgroundColor },
            activityContainerStyle,
          ]}
        >
          <ActivityIndicator size={size} color={color ?? primary400} style={activityStyle} />
        </View>
      )}
    </View>
  );
}
