import { type StyleProp, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ThemedSwitch, type ThemedSwitchProps } from './ThemedSwitch';

export interface SwitchWithTextProps extends ThemedSwitchProps {
  defaultText: string;
  /** Takes the place of `defaultText` while the switch is on. */
  activeText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** A spinner takes the place of the label. */
  isLoading?: boolean;
}

/** A switch with a label, which switches it too. */
export function SwitchWithText({
  defaultText,
  activeText,
  containerStyle,
  isLoading = false,
  ...switchProps
}: SwitchWithTextProps) {
  const { value, disabled, onValueChange } = switchProps;
  const label = (value && activeText) || defaultText;
  return (
    <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12, containerStyle]}>
      <ThemedSwitch accessibilityLabel={label} hitSlop={UXTapZone} {...switchProps} />
      {isLoading ? (
        <ActivityIndicator size={16} colorVariant={value ? 'primary400' : 'secondary500'} />
      ) : (
        // Screen readers have it as the switch's name.
        <Typography
          aria-hidden
          style={sharedLayoutStyles.flex}
          onPress={disabled ? undefined : () => void onValueChange?.(!value)}
        >
          {label}
        </Typography>
      )}
    </View>
  );
}
