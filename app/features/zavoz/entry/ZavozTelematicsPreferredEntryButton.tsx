import type { StyleProp, ViewStyle } from 'react-native';

/** The card of the user's first unit. It stands on the first tab: the card's own code must load only once there is a unit. */
export function ZavozTelematicsPreferredEntryButton(_props: { containerStyle?: StyleProp<ViewStyle> }) {
  // Placeholder: draws nothing until the remote control is built.
  return null;
}
