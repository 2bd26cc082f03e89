import { formatMindboxPrice } from '@/services/marketing/mindboxFormats';
import { useProductViewReport } from '@/services/marketing/viewReports';

import type { StockDetail } from '../queries/recordQueries';

/** Reports the view to the marketing platform, once, after all data has loaded. */
export function useProductView(vehicleId: string, detail: StockDetail) {
  const vehicle = detail.isLoading ? undefined : detail.vehicleDetailResponse?.data;
  const modelName = detail.vehicleModelResponse?.data.name;
  useProductViewReport(
    'rude',
    vehicleId,
    vehicle && {
      price: vehicle.price,
      customFields: {
        carID: vehicleId,
        carProductionYear: vehicle.productionDate,
        modelName,
        namOOfTheCar: [modelName, detail.vehicleVersionResponse?.data.name].filter(Boolean).join(' '),
        price: formatMindboxPrice(vehicle.minPrice),
        productionYear: vehicle.productionDate,
        vIN: vehicle.vin,
      },
    },
  );
}
