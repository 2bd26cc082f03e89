import { lazyComponent } from '@/navigation/lazyComponent';

import type { ZavozTelematicsEntryButtonProps } from './ZavozTelematicsEntryButton';
import { useTelematicsProfilesQuery } from '../queries';

const Nothing = () => null;

// It stands on the first tab, where only those who have a unit are to pay for its code.
const EntryButton = lazyComponent(
  async () => (await import('./ZavozTelematicsEntryButton')).ZavozTelematicsEntryButton,
  {
    Loading: Nothing,
    Failure: Nothing,
  },
);

/** The card of the user's first unit. */
export function ZavozTelematicsPreferredEntryButton({
  containerStyle,
}: Pick<ZavozTelematicsEntryButtonProps, 'containerStyle'>) {
  const unit = useTelematicsProfilesQuery().data?.[0];
  return unit ? (
    <EntryButton showCarDetails telematicsProfile={unit} containerStyle={containerStyle} />
  ) : null;
}
