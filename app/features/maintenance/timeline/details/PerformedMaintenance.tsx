/*
 * Shows a maintenance that has been carried out. The service book's entry supplies the date at
 * once, and its work order id is used to load the details. The query state and the main facts
 * appear in the head card, followed by the works, the materials and the total once the details are
 * there.
 */
import { View } from 'react-native';

import type { MaintenanceInfoDetailResponse, MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { useMaintenanceInfoDetailByIdQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import type { RouteId } from '@/navigation/routeId';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { HeadCard, WorkList } from './detailParts';
import { useFormatDay } from '../../useFormatDay';

interface PerformedProps {
  name: string;
  carId?: RouteId;
  /**
   * `dateClose` and `workorderId` are read from this entry; the remaining content comes from the
   * query.
   */
  maintenance: MaintenanceInfoResponse;
}

/**
 * Adds up spare parts and works. A missing list counts as empty and a missing `sum` as 0: parts of
 * 1200 and 300 with works of 2500 and one without a sum give 4000. The head card and the total at
 * the bottom both use it, so they show the same amount.
 */
const getCost = ({ works, spareParts }: MaintenanceInfoDetailResponse) =>
  formattedPrice([...(spareParts ?? []), ...(works ?? [])].reduce((total, { sum }) => total + (sum ?? 0), 0));

export function PerformedMaintenance({ name, carId, maintenance }: PerformedProps) {
  const { common, historyTO, shop } = useLocale().translations;
  const formatDay = useFormatDay();
  const query = useMaintenanceInfoDetailByIdQuery(carId, maintenance.workorderId);
  // Read here as well as through `QueryView`, so that the lists can stand below the head card.
  // They are left out until there is data, and the loading state is shown just once, in the card.
  const visit = query.data;

  return (
    <>
      <HeadCard name={name} title={`${historyTO.carriedOut} ${formatDay(maintenance.dateClose, 'P')}`}>
        <PlainDivider />
        <QueryView
          isCompact
          query={query}
          loading={<Empty isLoading />}
          empty={<Empty text={common.nothingFound} />}
        >
          {(info) => <HistoryTOCompletedSurveySection info={info} />}
        </QueryView>
      </HeadCard>
      {visit && (
        <>
          <WorkList heading={historyTO.completedWorks} works={visit.works} />
          <WorkList heading={historyTO.materials} works={visit.spareParts} />
          <View>
            <Typography size={12} textAlign="center" colorVariant="secondary500">
              {shop.orderDetails.total}
            </Typography>
            <Typography size={24} fontWeight={700} textAlign="center">
              {getCost(visit)}
            </Typography>
          </View>
        </>
      )}
    </>
  );
}

/**
 * Lists the address, the cost and the car of the visit. It takes loaded details and has no loading
 * state of its own.
 */
function HistoryTOCompletedSurveySection({ info }: { info: MaintenanceInfoDetailResponse }) {
  const { historyTO } = useLocale().translations;
  // `filter(Boolean)` drops missing parts before joining. Without a model, the brand and the plate
  // are still separated by a single space.
  const facts = [
    [historyTO.serviceAddress, info.dealerAddress],
    [historyTO.totalCost, getCost(info)],
    [historyTO.car, [info.brandName, info.modelName, info.licencePlate].filter(Boolean).join(' ')],
  ];
  // The labels are the React keys, so they have to differ from one another.
  return facts.map(([label, value]) => (
    <View key={label} style={sharedLayoutStyles.gap4}>
      <Typography size={14} colorVariant="secondary500">
        {label}
      </Typography>
      <Typography size={14} fontWeight={600}>
        {value}
      </Typography>
    </View>
  ));
}
