import type { StyleProp, ViewStyle } from 'react-native';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';

interface ZavozTelematicsEntryButtonProps {
  telematicsProfile: TelematicsProfile;
  /** Titles the card with the car's name. */
  showCarDetails?: boolean;
  lsCarId?: number;
  lsBrandId?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The card of one unit, which leads to its remote control. */
export function ZavozTelematicsEntryButton(_props: ZavozTelematicsEntryButtonProps) {
  // Placeholder: draws nothing yet.
  return null;
}
