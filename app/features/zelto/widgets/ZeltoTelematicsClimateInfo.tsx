import type { StyleProp, ViewStyle } from 'react-native';

interface ZeltoTelematicsClimateInfoProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** The climate setting of the active car. */
export function ZeltoTelematicsClimateInfo(_props: ZeltoTelematicsClimateInfoProps) {
  // Placeholder: draws nothing yet.
  return null;
}
