import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ZeltoTelematicsTireInfoProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** A heading, drawn only together with the card. */
  children?: ReactNode;
}

/** Pressure and temperature of the active car's tyres. */
export function ZeltoTelematicsTireInfo(_props: ZeltoTelematicsTireInfoProps) {
  // Placeholder: draws nothing yet.
  return null;
}
