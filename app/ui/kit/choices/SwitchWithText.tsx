import { type StyleProp, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ThemedSwitch, type ThemedSwitchProps } from './ThemedSwitch';

export interface SwitchWithTextProps extends ThemedSwitchProps {
  defaultText: string;
  /** Replaces `defaultText` while the switch is on. */
  activeText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows a spinner instead of the label. */
  isLoading?: boolean;
}

/** A switch with a label; a tap on the label also switches. */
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
        // Screen readers already read it as the name of the switch.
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
