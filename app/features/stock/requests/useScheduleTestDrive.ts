import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsFormEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { SalesApi } from '@/services/backend/registry/sales';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { getLSBrandEnv } from '@/services/utils/brands';
import { useSend } from '@/ui/kit/requests/useSend';

import {
  getRequestMarketingBody,
  offerDealerCall,
  sendToDealer,
  TRY_LATER_TEXT,
  useRequestDialogs,
} from './dealerRequests';
import type { TestDriveChoice } from './useTestDriveChoice';

const SENT_TEXT = 'В ближайшее время с вами свяжется дилер для подтверждения встречи';

interface TestDrive extends Pick<TestDriveChoice, 'brand' | 'model' | 'dealer'> {
  name: string;
  surname: string;
  phone: string;
  commentary: string;
}

async function requestTestDrive({ name, surname, phone, commentary, brand, model, dealer }: TestDrive) {
  const lsBrandEnv = getLSBrandEnv(brand);
  const wish = {
    DealerPointId: dealer ? Number(dealer.code) : null,
    CarModelId: Number(model?.id ?? 0),
    Notes: commentary,
  };
  await sendToDealer(() =>
    SalesApi.v1AddRequestTestdrivePost(lsBrandEnv, {
      ClientDescription: `${name} ${surname}`,
      ClientPhone: phone,
      ...wish,
    }),
  );
  void trackAnalyticsEvent(AnalyticsFormEnum.ScheduleTestDrive, {
    ClientDescription: '',
    ClientPhone: '',
    ...wish,
    lsBrandEnv,
  });
}

/** Sends the request and shows the result. Also reports failed requests to the marketing platform. */
export function useScheduleTestDrive() {
  const { userData } = useAuth();
  const { close } = useSafeNavigation();
  const { showSent, showFailed } = useRequestDialogs();

  const reportToMarketing = (drive: TestDrive) => {
    const { model, surname, commentary: comment } = drive;
    const car = {
      carID: model?.id,
      iDOfCar: model?.id,
      iDOfCarModel: model?.id,
      modelName: model?.name,
      namOOfTheCar: model?.name,
    };
    return executeMindboxOperation(
      MindboxOperationsEnum.ScheduleTestDrive,
      getRequestMarketingBody(userData, drive, { ...car, surname, comment }),
    );
  };
  const request = (drive: TestDrive) =>
    requestTestDrive(drive).finally(() => void reportToMarketing(drive).catch(aLogger.debugError));

  return useSend(request, {
    once: {
      getKey: ({ model, dealer }) => `test drive ${model?.id} ${dealer?.id}`,
      getWay: ({ dealer }) => ({
        title: localizedStrings.alerts.sentRequests.testDrive,
        ...offerDealerCall(dealer?.phone),
      }),
    },
    onSuccess: () => {
      close();
      showSent(SENT_TEXT);
    },
    onFailure: () => showFailed(TRY_LATER_TEXT),
  });
}
