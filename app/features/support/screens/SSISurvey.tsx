import { getGarageCarsQueryKey } from '@/features/cars/dealerSystem/queries';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { getCarByIdQueryKey, useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { SurveyFormsApi } from '@/services/backend/registry/forms';
import { ExternalCarsApi } from '@/services/backend/registry/users';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { readPage } from '@/services/query/responses';
import { Typography } from '@/ui/kit/basics/Typography';

import { DealerSurveyLayout } from '../surveys/dealer/DealerSurveyLayout';
import { getSsiMarketingFields } from '../surveys/dealer/surveyMarketingFields';
import { useSendDealerSurvey } from '../surveys/dealer/useSendDealerSurvey';
import { useSSISurveyQuery } from '../surveys/queries';

/** SSI: the dealer's survey about the purchase of a car. */
export function SSISurvey() {
  const { carService } = useLocale().translations;
  const { userData } = useAuth();
  const lsCarId = Number(useRouteParams('SSISurvey').lsCarId);
  const query = useSSISurveyQuery(lsCarId);
  const { currentClientCar } = useCarsController({ id: lsCarId, includeTelematicsCars: false });
  const { data: detail } = useCarByIdQuery(lsCarId);

  const sending = useSendDealerSurvey({
    subject: { did: lsCarId },
    post: (body) => SurveyFormsApi.handlerFormControllerSsiHandler(body),
    hasArrived: async () =>
      readPage(
        await ExternalCarsApi.externalCarsControllerFindManyFromLs(1, 0, currentClientCar?.vin),
      ).data.some(({ carId, hasSurveySSI }) => carId === lsCarId && hasSurveySSI === false),
    analyticsEvent: 'survey_ssi',
    reportToMarketing: () =>
      executeMindboxOperation(
        MindboxOperationsEnum.SSI,
        getCarMarketingBody(currentClientCar, userData, getSsiMarketingFields(lsCarId, detail)),
      ),
    refreshes: [getCarByIdQueryKey(lsCarId), getGarageCarsQueryKey()],
  });

  return (
    <DealerSurveyLayout
      title={carService.buyCarFeedback}
      query={query}
      renderHeader={({ HeaderText, CarDescr }) => (
        <>
          {!!HeaderText && <Typography>{HeaderText}</Typography>}
          {!!CarDescr && <Typography fontWeight={700}>{CarDescr}</Typography>}
        </>
      )}
      {...sending}
    />
  );
}
