import { getModelName, getProductionYear } from '../car/carFacts';
import { useStockDetail } from '../queries/recordQueries';
import { useRudeBrandsQuery } from '../queries/referenceQueries';

/** What the forms tell of a car in stock; each part is absent until it has loaded. */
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
    /** In capitals. */
    brandName,
    /** "ARVEL X12" */
    title: [brandName, model?.name].filter(Boolean).join(' '),
    /** By which the shop knows the model. */
    modelName: getModelName(model),
    year: getProductionYear(vehicle),
    version: detail.vehicleVersionResponse?.data,
    exterior: detail.vehicleExteriorResponse?.data,
    media: detail.mediaReferences,
    isLoading: detail.isLoading || brands.isLoading,
    /** The reads that a form cannot do without. */
    queries: [detail.vehicleQuery, brands] as const,
  };
}

export type StockCar = ReturnType<typeof useStockCar>;
