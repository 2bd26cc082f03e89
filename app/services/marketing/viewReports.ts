import { useEffect, useEffectEvent, useRef } from 'react';

import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

import { getUserMarketingFields } from './getUserMarketingFields';
import { executeMindboxOperation } from './mindbox';
import { MindboxOperationsEnum } from './MindboxOperationsEnum';

/** Which system the id is from: `rude` is the stock, `arvel` the shop. */
type Catalogue = 'rude' | 'arvel';

interface ProductView {
  price: number | undefined;
  /** Added to the fields of the user. */
  customFields: object;
}

/** Reports an opened list to the marketing platform. */
export function useCategoryViewReport(catalogue: Catalogue, id: string | undefined): void {
  const { userData } = useAuth();
  const report = useEffectEvent(() => {
    executeMindboxOperation(MindboxOperationsEnum.ViewProductCategory, {
      viewProductCategory: {
        productCategory: { ids: { [catalogue]: id } },
        customerAction: { customFields: getUserMarketingFields(userData) },
      },
    }).catch(aLogger.debugError);
  });
  useEffect(() => report(), [id]);
}

/** Reports an opened product once for each id, as soon as `view` is defined. */
export function useProductViewReport(
  catalogue: Catalogue,
  id: string | number,
  view: ProductView | undefined,
): void {
  const { userData } = useAuth();
  const reportedId = useRef<typeof id>(undefined);
  const report = useEffectEvent(() => {
    if (!view || reportedId.current === id) return;
    reportedId.current = id;
    executeMindboxOperation(MindboxOperationsEnum.ViewProduct, {
      viewProduct: {
        product: { ids: { [catalogue]: id } },
        price: view.price,
        customerAction: { customFields: { ...getUserMarketingFields(userData), ...view.customFields } },
      },
    }).catch(aLogger.debugError);
  });
  const hasView = !!view;
  useEffect(() => report(), [id, hasView]);
}
