/*
 * Shows a button that leads from the remote control screen to the tariffs of the car. It decides
 * by the cached query of current tariffs, so it appears or disappears when `refreshTariffs` brings
 * new data for the same VIN.
 */
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';

import { useZavozTelematicsCurrentTariffsQuery } from './queries';
import { TariffStatus } from './tariffRules';
import { zavozSharedStyles } from '../frame/zavozSharedStyles';

/** Rendered only if the car has an active or a booked tariff. */
export function ZavozTelematicsTariffsSection() {
  const { zavozTariffs } = useLocale().translations.telematics;
  const { navigate } = useAppNavigation();
  const params = useRouteParams('ZavozTelematicsRemoteControl');
  const tariffs = useZavozTelematicsCurrentTariffsQuery(params.vin);
  // Refetches if the query failed on a previous screen.
  useQueryState(tariffs);

  // `data` is undefined before the first successful load, so nothing is shown then, just as for an
  // empty list. The return has to stay below the hooks, which must run in every render.
  if (!tariffs.data?.some(({ status }) => status === TariffStatus.Active || status === TariffStatus.Booked))
    return null;
  return (
    <ButtonWithText
      text={zavozTariffs.title}
      styleVariant={ButtonStyleVariantEnum.WhitePrimary}
      style={zavozSharedStyles.card}
      onPress={() => navigate('ZavozTariff', { ...params })}
    />
  );
}
