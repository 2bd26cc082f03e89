import type { StyleProp, ViewStyle } from 'react-native';

interface ZeltoTelematicsRemainingResourcesInfoProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Charge, fuel and range of the active car. */
export function ZeltoTelematicsRemainingResourcesInfo(_props: ZeltoTelematicsRemainingResourcesInfoProps) {
  // Placeholder: draws nothing yet.
  return null;
}
