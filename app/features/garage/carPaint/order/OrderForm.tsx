import { useEffect, useMemo } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';

import type { ModelResponse } from '@/api/content/carRecords';
import { labelCars } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useExternalDealerPointsListQuery } from '@/features/dealers/queries';
import { useDefaultPersonalDealer } from '@/features/dealers/useDefaultPersonalDealer';
import { VisitMoment } from '@/features/maintenance/booking/VisitMoment';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { buildConfig } from '@/services/config/buildConfig';
import { BrandCodesEnum } from '@/services/constants/brands';
import { licensePlateValidationRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useLicencePlateField } from '@/services/utils/inputs';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { FormField } from '@/ui/kit/forms/FormField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { SheetLink } from './SheetLink';
import { useCarPaintOrder } from './useCarPaintOrder';
import { CarLinkOffer } from '../../tab/brands/CarLinkOffer';
import type { CarPaintFormValues } from '../carPaintForm';

/** The user's cars of this model. Selects the first one, unless the chosen car is still in the list. */
function useOfferedCars({ lsId }: ModelResponse) {
  const { getValues, resetField } = useFormContext<CarPaintFormValues>();
  const { general, lsCarsInfiniteQuery: query } = useCarsController();
  const { cars } = general;
  const offered = useMemo(
    () =>
      labelCars(
        cars.filter(
          ({ brandId, familyId }) => brandId === BrandCodesEnum.Arvel && String(familyId) === String(lsId),
        ),
      ),
    [cars, lsId],
  );
  useEffect(() => {
    const car = offered.find(({ carId }) => carId === getValues('car')?.carId) ?? offered[0];
    if (car) resetField('car', { defaultValue: car });
  }, [getValues, offered, resetField]);
  return { cars: offered, query };
}

export function OrderForm({ carModel }: { carModel: ModelResponse }) {
  const { carService, common, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { control, handleSubmit, resetField, setValue } = useFormContext<CarPaintFormValues>();
  const { errors } = useFormState({ control });
  const plateField = useLicencePlateField();

  const { cars, query } = useOfferedCars(carModel);
  const dealers = useExternalDealerPointsListQuery().data;
  useDefaultPersonalDealer({
    dealers,
    brand: BrandConfigEnum.Arvel,
    setValue: (dealer) => setValue('location', dealer, { shouldTouch: true, shouldValidate: true }),
    reset: () => resetField('location'),
  });
  const { submit, isSending } = useCarPaintOrder();

  return (
    <>
      {cars.length === 0 && <CarLinkOffer query={query} model={carModel.name} />}
      <FormField
        control={control}
        name="car"
        rules={requiredValidationRule}
        label={carService.auto}
        renderControl={(field) => (
          <Dropdown
            {...field}
            options={cars}
            labelField="label"
            valueField="carId"
            value={field.value?.carId}
          />
        )}
        onChange={(car) =>
          setValue('licensePlate', car?.licensePlate ?? '', { shouldDirty: true, shouldValidate: true })
        }
      />
      <FormField
        control={control}
        name="licensePlate"
        rules={licensePlateValidationRule}
        label={myGarage.vehicleRegistration}
        {...plateField}
      />
      <FormField
        control={control}
        name="location"
        rules={requiredValidationRule}
        label={carService.dealer}
        component={(field) => (
          <ChooseDealerInput {...field} brand={BrandConfigEnum.Arvel} dealers={dealers} hideHeaderOnMap />
        )}
      />
      <VisitMoment testID="CAR_PAINT" />
      <ErrorMessage
        message={errors.paint && `${carService.carPaint.paint}: ${errors.paint.message}`}
        style={sharedLayoutStyles.mb16}
      />

      <ButtonWithText
        text={carService.carPaint.order}
        disabled={isSending}
        isLoading={isSending}
        onPress={() => void handleSubmit(submit)()}
      />
      <SheetLink
        text={common.more}
        onPress={() => navigation.navigate('WebViewModal', { url: buildConfig.REACT_CAR_PAINT_DOCUMENT_URL })}
      />
    </>
  );
}
