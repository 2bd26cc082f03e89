import { basePaths } from '@/api/client/basePaths';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { getCarName } from '@/features/cars/getCarName';
import { openDocument } from '@/features/service/documents/openDocument';
import { useCarDocumentQuery } from '@/features/service/documents/useCarDocumentQuery';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { API_URL } from '@/services/config/environment';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useSend } from '@/ui/kit/requests/useSend';

/** Privacy: analytics must not get the VIN and the licence plate. */
function withoutIdentity({ vin: _, licensePlate: __, mainInfo, ...car }: Partial<ClientCar> = {}) {
  if (!mainInfo) return car;
  const { vin: ___, ...backendCar } = mainInfo;
  return { ...car, mainInfo: backendCar };
}

/** Downloads the service book, ignoring the cache, and opens it in the system's PDF viewer. */
export function useServiceBook(carId: number, clientCar: ClientCar | undefined, modelName?: string | null) {
  const { common, myGarage } = useLocale().translations;
  const { userData } = useAuth();
  const { showActionModal } = useActionCallback();
  const { whenFocused } = useSafeNavigation();
  const { refetch } = useCarDocumentQuery({
    basePath: API_URL + basePaths.garage,
    uri: 'v1/Documents/GetServiceBook',
    queryParams: { carId },
    filename: `Электронная сервисная книжка ${getCarName(clientCar)}`,
  });

  const download = async () => {
    void trackAnalyticsEvent('press_GarageDetailsServiceBook', withoutIdentity(clientCar));
    void executeMindboxOperation(
      MindboxOperationsEnum.ServiceBookRequest,
      getCarMarketingBody(clientCar, userData, { modelName }),
    );
    return (await refetch({ throwOnError: true })).data;
  };
  const { send, isSending } = useSend(download, {
    // Do not open the file while the app is locked, or after the user has left the screen.
    onSuccess: (file) => file && whenFocused(() => void openDocument(file, 'pdf')),
    onFailure: (cause) => {
      aLogger.error(new Error('Service book fetch error', { cause }));
      void showActionModal({
        text: (cause instanceof Error && cause.message) || myGarage.serviceBookDownload.noData,
        isIconDisabled: true,
        isTitleDisabled: true,
        buttonText: common.continue,
      });
    },
  });

  return { openServiceBook: () => void send(), isDownloading: isSending };
}
