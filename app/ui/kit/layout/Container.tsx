import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sharedLayoutStyles } from './sharedLayoutStyles';

export type ContainerProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; isFlex?: boolean }>;

/** The standard horizontal padding. It overrides `style`, so that all screens have the same margins. */
export function Container({ children, style, isFlex = true }: ContainerProps) {
  return (
    <View style={[style, sharedLayoutStyles.paddingHorizontal, isFlex && sharedLayoutStyles.flex]}>
      {children}
    </View>
  );
}
