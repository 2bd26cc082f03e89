import { lazyComponent } from '@/navigation/lazyComponent';

import type { ZavozTelematicsEntryButtonProps } from './ZavozTelematicsEntryButton';
import { useTelematicsProfilesQuery } from '../queries';

const Nothing = () => null;

// Loaded lazily: the first tab renders it, and most users have no unit.
const EntryButton = lazyComponent(
  async () => (await import('./ZavozTelematicsEntryButton')).ZavozTelematicsEntryButton,
  {
    Loading: Nothing,
    Failure: Nothing,
  },
);

export function ZavozTelematicsPreferredEntryButton({
  containerStyle,
}: Pick<ZavozTelematicsEntryButtonProps, 'containerStyle'>) {
  const unit = useTelematicsProfilesQuery().data?.[0];
  return unit ? (
    <EntryButton showCarDetails telematicsProfile={unit} containerStyle={containerStyle} />
  ) : null;
}
