import { getCarName } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { DealersMode, useDealerPointsQuery } from '@/features/dealers/queries';

import { findChosenModel, useCalculatorForm } from '../calculatorForm';
import { useCalculatorTOModelsQuery, useCalculatorTOTypesQuery } from '../queries';

export type BookingSummary = ReturnType<typeof useBookingSummary>;

/** The form's values and the objects that its ids refer to. Earlier steps have already loaded them. */
export function useBookingSummary() {
  const values = useCalculatorForm().getValues();
  const { brand, carId, dealerPointId, modelId, toTypeId, versionId } = values;
  const types = useCalculatorTOTypesQuery(brand, modelId, versionId, carId).data;
  const dealers = useDealerPointsQuery(brand ?? undefined, DealersMode.MaintenanceCalculator).data;
  const model = findChosenModel(useCalculatorTOModelsQuery(brand).data, values);
  const car = useCarsController({ includeTelematicsCars: false }).general.cars.find((own) =>
    carId ? own.carId === carId : own.familyId === modelId,
  );

  return {
    values,
    model,
    /** Undefined if the user has chosen a model instead of a car. */
    ownCar: carId ? car : undefined,
    carName: model?.Descr || getCarName(car) || undefined,
    type: types?.find(({ ServiceBookColumnId }) => ServiceBookColumnId === toTypeId),
    dealer: dealers?.find(({ data }) => data.DealerPointId === dealerPointId)?.data,
  };
}
