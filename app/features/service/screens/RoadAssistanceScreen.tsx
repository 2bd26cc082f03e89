import { StyleSheet } from 'react-native';

import { AssistantCardProviderEnum } from '@/api/users/enumerations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { Waiting } from '../information/Waiting';
import { RAMKAssistanceSection, TERRAssistanceSection } from '../roadAssistance/card/providerSections';
import { useRoadAssistanceCardByCarIdQuery } from '../roadAssistance/queries';
import { getWait, useRouteCar } from '../roadAssistance/useRouteCar';

/** The road-assistance card of one car. */
export function RoadAssistanceScreen() {
  const { myGarage } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { car, status } = useRouteCar(useRouteParams('RoadAssistance'));
  const cardQuery = useRoadAssistanceCardByCarIdQuery(car?.mainInfo?.id);
  const card = cardQuery.data;
  const wait = getWait(status, useQueryState(cardQuery).status);

  return (
    <FullScreenBackLayout
      testID="ROAD_ASSISTANCE"
      title={myGarage.roadsideAssistance}
      useScrollView
      contentContainerStyle={[paddingBottomHorizontal, styles.content]}
    >
      {wait ? (
        <Waiting status={wait} />
      ) : card?.provider === AssistantCardProviderEnum.Zirir ? (
        <TERRAssistanceSection vidodCard={card} />
      ) : (
        <RAMKAssistanceSection vidodCard={card} isSuccess={card !== undefined} />
      )}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 25 } });
