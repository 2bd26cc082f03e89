import type { ClientCar } from '@/features/cars/ClientCar';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { GarageBuyZavozButton } from './GarageBuyZavozButton';
import { useZavozTelematicsAvailabilityQuery } from '../queries';

/** Opens the activation, or offers the shop if no car has a unit to activate. */
export function TelematicsGeneralActivationButton({ cars }: { cars: readonly ClientCar[] }) {
  const { activation } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const { data: availability } = useZavozTelematicsAvailabilityQuery(cars.map(({ vin }) => vin ?? ''));

  if (!availability) return null;
  if (!Object.values(availability).some(Boolean)) return <GarageBuyZavozButton />;
  return (
    <CardEntryButton
      isDark
      text={activation.activateZavoz}
      style={sharedLayoutStyles.mt16}
      onPress={() => navigation.navigate('ZavozTelematicsActivation')}
    />
  );
}
