import { CheckVinZeltoBodyAttributesEnum } from '@/api/telematics/enumerations';
import type { useCarsController } from '@/features/cars/useCarsController';
import { ZavozTelematicsEntryButton } from '@/features/zavoz/entry/ZavozTelematicsEntryButton';
import { useTelematicsProfileQuery, useZavozTelematicsAvailabilityQuery } from '@/features/zavoz/queries';
import { useZeltoTelematicsAvailabilityQuery } from '@/features/zelto/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useIsKnown } from '@/services/query/useIsKnown';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { IconEnum } from '@/ui/theme/icons';

interface CarTelematicsEntriesProps {
  garage: ReturnType<typeof useCarsController>;
  vin: string;
  carId: number;
  brandId?: number;
  dealerPointId?: number;
}

/** Buttons that activate the telematics systems the car supports, or open its Zavoz unit. */
export function CarTelematicsEntries({
  garage,
  vin,
  carId,
  brandId,
  dealerPointId,
}: CarTelematicsEntriesProps) {
  const { activation } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const vins = garage.general.cars.map((car) => car.vin ?? '');
  const vehicles = garage.zeltoTelematicsVehiclesQuery;
  const unit = useTelematicsProfileQuery(vin, { enabled: !!vin });
  const zeltoAvailability = useZeltoTelematicsAvailabilityQuery(vins).data?.[vin];
  const isZavozAvailable = useZavozTelematicsAvailabilityQuery(vins).data?.[vin];
  const areVehiclesKnown = useIsKnown(vehicles);
  const isUnitKnown = useIsKnown(unit);

  const offersZelto =
    zeltoAvailability === CheckVinZeltoBodyAttributesEnum.Connected &&
    areVehiclesKnown &&
    !vehicles.data?.[vin];
  const offersZavoz = isZavozAvailable && isUnitKnown && !unit.data;

  return (
    <>
      {offersZelto && (
        <ButtonWithIcon
          leftIcon={IconEnum.TurnOn}
          text={activation.activate}
          onPress={() => navigation.navigate('ZeltoTelematicsActivation', { vin })}
        />
      )}
      {offersZavoz && (
        <CardEntryButton
          isDark
          text={activation.activateZavoz}
          onPress={() =>
            navigation.navigate('ZavozTelematicsActivation', {
              vin,
              dealerPointId,
              carId,
              carBrandId: brandId,
            })
          }
        />
      )}
      {unit.data && (
        <ZavozTelematicsEntryButton telematicsProfile={unit.data} lsCarId={carId} lsBrandId={brandId} />
      )}
    </>
  );
}
