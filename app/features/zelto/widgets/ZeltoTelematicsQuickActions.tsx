import type { StyleProp, ViewStyle } from 'react-native';

interface ZeltoTelematicsQuickActionsProps {
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The quick commands of the active car. */
export function ZeltoTelematicsQuickActions(_props: ZeltoTelematicsQuickActionsProps) {
  // Placeholder: draws nothing yet.
  return null;
}
