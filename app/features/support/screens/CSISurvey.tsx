/*
 * Connects the shared dealer survey to one service visit. The work order id from the route selects
 * the survey, identifies the answers and finds the order, whose VIN leads to the car.
 * useSendDealerSurvey gets the calls specific to this survey, and its result is spread into
 * DealerSurveyLayout together with the query.
 */
import { carKeysEnum } from '@/features/cars/dealerSystem/queries';
import { useWorkOrderByIdQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { getCarMarketingBody } from '@/features/cars/getCarMarketingBody';
import { useLSCarsMergedQuery } from '@/features/cars/lsCarQueries';
import { getSurveyState } from '@/features/maintenance/visits/getSurveyState';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { SurveyFormsApi } from '@/services/backend/registry/forms';
import { GarageApi } from '@/services/backend/registry/garage';
import { useLocale } from '@/services/locale/useLocale';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { readList } from '@/services/query/responses';
import { Typography } from '@/ui/kit/basics/Typography';

import { DealerSurveyLayout } from '../surveys/dealer/DealerSurveyLayout';
import { getCsiMarketingFields } from '../surveys/dealer/surveyMarketingFields';
import { useSendDealerSurvey } from '../surveys/dealer/useSendDealerSurvey';
import { useCSISurveyQuery } from '../surveys/queries';

/** CSI: the dealer's survey about a service visit. */
export function CSISurvey() {
  const { carService } = useLocale().translations;
  const { userData } = useAuth();
  const { workOrderId } = useRouteParams('CSISurvey');
  const query = useCSISurveyQuery(workOrderId);
  const { data: order } = useWorkOrderByIdQuery(workOrderId);
  // The car is undefined until both the order and the merged cars have loaded. It is used only for
  // the marketing report, so the survey does not wait for it.
  const car = useLSCarsMergedQuery().mergedLsCars?.[order?.Vin ?? ''];

  const sending = useSendDealerSurvey({
    subject: { wid: workOrderId },
    post: (body) => SurveyFormsApi.handlerFormControllerCsiHandler(body),
    // Requests the service history anew instead of relying on loaded data. Both conditions must
    // hold for the same visit: one with this id but another survey state gives false.
    hasArrived: async () =>
      readList(await GarageApi.v1ServiceHistoryGet()).some(
        (visit) => visit.WorkOrderId === workOrderId && getSurveyState(visit) === 'passed',
      ),
    analyticsEvent: 'survey_csi',
    reportToMarketing: () =>
      executeMindboxOperation(
        MindboxOperationsEnum.CSI,
        getCarMarketingBody(car, userData, getCsiMarketingFields(order)),
      ),
    refreshes: [[carKeysEnum.carsMaintenance]],
  });

  // The double negation turns a missing or empty header text into false, which renders nothing.
  // React Native fails on a bare empty string outside a Text element.
  return (
    <DealerSurveyLayout
      title={carService.maintenanceFeedback}
      query={query}
      renderHeader={({ SurveyModelHeader: header }) =>
        !!header?.HeaderText && <Typography>{header.HeaderText}</Typography>
      }
      {...sending}
    />
  );
}
