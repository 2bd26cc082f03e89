import type { ComponentProps } from 'react';
import { Switch } from 'react-native';

import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export type ThemedSwitchProps = ComponentProps<typeof Switch>;

/** The platform's switch in the theme's colours. Without a text next to it, it needs an `accessibilityLabel`. */
export function ThemedSwitch(switchProps: ThemedSwitchProps) {
  const { secondary200, primary400SwitchTrack, secondary500SwitchTrack } = useAppTheme();
  const { disabled, thumbColor = disabled ? secondary200 : COLORS.secondary100 } = switchProps;
  // react-native-web has a separate thumb colour for a switch that is on.
  const browserProps: object = { activeThumbColor: thumbColor };
  return (
    <Switch
      trackColor={disabled ? secondary500SwitchTrack : primary400SwitchTrack}
      {...browserProps}
      {...switchProps}
      thumbColor={thumbColor}
    />
  );
}
