import { useEffect, useEffectEvent, useRef } from 'react';

import { useAuth } from '@/services/auth/useAuth';
import { getUserMarketingFields } from '@/services/marketing/getUserMarketingFields';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { formatMindboxPrice } from '@/services/marketing/mindboxFormats';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';

import type { StockDetail } from '../queries/recordQueries';

/** Tells the marketing platform of the view, once, when the car and its records have come. */
export function useProductView(vehicleId: string, detail: StockDetail) {
  const { userData } = useAuth();
  const reportedId = useRef<string>(undefined);

  const report = useEffectEvent(() => {
    const vehicle = detail.vehicleDetailResponse?.data;
    const modelName = detail.vehicleModelResponse?.data.name;
    void executeMindboxOperation(MindboxOperationsEnum.ViewProduct, {
      viewProduct: {
        product: { ids: { rude: vehicleId } },
        price: vehicle?.price,
        customerAction: {
          customFields: {
            ...getUserMarketingFields(userData),
            carID: vehicleId,
            carProductionYear: vehicle?.productionDate,
            modelName,
            namOOfTheCar: [modelName, detail.vehicleVersionResponse?.data.name].filter(Boolean).join(' '),
            price: formatMindboxPrice(vehicle?.minPrice),
            productionYear: vehicle?.productionDate,
            vIN: vehicle?.vin,
          },
        },
      },
    });
  });

  const isComplete = !!detail.vehicleDetailResponse && !detail.isLoading;
  useEffect(() => {
    if (!isComplete || reportedId.current === vehicleId) return;
    reportedId.current = vehicleId;
    report();
  }, [isComplete, vehicleId]);
}
