import { getModelName, getProductionYear } from '../car/carFacts';
import { useStockDetail } from '../queries/recordQueries';
import { useRudeBrandsQuery } from '../queries/referenceQueries';

/** The data of a car in stock that the forms show. Values are undefined until they have loaded. */
export function useStockCar(vehicleId: string) {
  const detail = useStockDetail(vehicleId);
  const brands = useRudeBrandsQuery();
  const vehicle = detail.vehicleDetailResponse?.data;
  const model = detail.vehicleModelResponse?.data;
  const brand = brands.data?.[vehicle?.brand?.id ?? '']?.data;
  const brandName = brand?.name.toUpperCase();

  return {
    vehicle,
    model,
    brand,
    /** In upper case. */
    brandName,
    /** "ARVEL X12" */
    title: [brandName, model?.name].filter(Boolean).join(' '),
    /** The model's name in the shop. */
    modelName: getModelName(model),
    year: getProductionYear(vehicle),
    version: detail.vehicleVersionResponse?.data,
    exterior: detail.vehicleExteriorResponse?.data,
    media: detail.mediaReferences,
    isLoading: detail.isLoading || brands.isLoading,
    /** The queries that a form must wait for. */
    queries: [detail.vehicleQuery, brands] as const,
  };
}

export type StockCar = ReturnType<typeof useStockCar>;
