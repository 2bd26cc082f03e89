/*
 * Shows the current tariffs of a car and one button for the next step. The query returns a list of
 * records; each is drawn as an item that opens its details, and the first one with the booked
 * status decides what the button does. With a booked record the button leads to its payment,
 * otherwise to the list of tariffs. With no records at all, the heading is left out but the button
 * remains.
 */
import type { CurrentTariffResponse } from '@/api/telematics/tariffRecords';
import { getCarName } from '@/features/cars/getCarName';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useUnitCar } from '../frame/useUnitCar';
import { zavozSharedStyles } from '../frame/zavozSharedStyles';
import { useZavozTelematicsCurrentTariffsQuery } from '../tariffs/queries';
import { TariffPage } from '../tariffs/TariffPage';
import { TariffStatus } from '../tariffs/tariffRules';
import { useOpenPayment } from '../tariffs/useOpenPayment';
import { useZavozTelematicsTariffDetail } from '../tariffs/useTariffs';
import { ZavozTelematicsTariffItem } from '../tariffs/ZavozTelematicsTariffItem';

export function ZavozTelematicsTarifScreen() {
  const { zavozTariffs } = useLocale().translations.telematics;
  const params = useRouteParams('ZavozTariff');
  const tariffs = useZavozTelematicsCurrentTariffsQuery(params.vin);

  return (
    <TariffPage title={getCarName(useUnitCar(params))} testID="ZAVOZ_TARIFF">
      <QueryView query={tariffs} loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}>
        {(records) => (
          <>
            {records.length > 0 && (
              <Typography
                size={24}
                fontWeight={600}
                textAlign="center"
                accessibilityRole="header"
                style={sharedLayoutStyles.mv8}
              >
                {zavozTariffs.currentTariff}
              </Typography>
            )}
            {records.map((record, index) => (
              <CurrentTariff key={index} record={record} />
            ))}
            <NextStep booked={records.find(({ status }) => status === TariffStatus.Booked)} />
          </>
        )}
      </QueryView>
    </TariffPage>
  );
}

/**
 * A component of its own because the name of each tariff comes from a hook, and hooks cannot be
 * called inside the map over the records. Until the detail is found, the name is undefined and the
 * item is drawn without it.
 */
function CurrentTariff({ record }: { record: CurrentTariffResponse }) {
  const { navigate } = useAppNavigation();
  const { code } = record.tariff;
  return (
    <ZavozTelematicsTariffItem
      tariff={record.tariff}
      detail={record}
      name={useZavozTelematicsTariffDetail(code).tariffDetail?.name}
      onPress={() => navigate('ZavozTariffDetail', { tariffId: code })}
    />
  );
}

/** A booked tariff must be paid before the user can choose another one. */
function NextStep({ booked }: { booked?: CurrentTariffResponse }) {
  const { zavozTariffs } = useLocale().translations.telematics;
  const { navigate } = useAppNavigation();
  const params = useRouteParams('ZavozTariff');
  // The flag puts the button into its loading state while the payment is being opened.
  const { openPayment, isOpening } = useOpenPayment();

  // Payment needs a booking id, so pressing the button for a booked record without one does
  // nothing. The vin is set after the spread, so the one from the route wins over any in the
  // record.
  const proceed = () => {
    if (!booked) navigate('ZavozTariffsList', { ...params });
    else if (booked.bookingId) openPayment({ ...booked, vin: params.vin });
  };

  return (
    <ButtonWithText
      text={booked ? zavozTariffs.payTariff : zavozTariffs.chooseTariff}
      isLoading={isOpening}
      styleVariant={ButtonStyleVariantEnum.WhitePrimary}
      style={zavozSharedStyles.card}
      onPress={proceed}
    />
  );
}
