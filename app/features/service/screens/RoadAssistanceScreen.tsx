/*
 * Shows the road assistance card of a car in a scrolling area above a fixed row of hotlines. The
 * route leads to the car, the car's backend id drives the card query, and the provider of the card
 * decides which section is rendered. The hotlines are computed outside this chain of loading
 * states, from the brand in the route and whatever card data there is.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AssistantCardProviderEnum } from '@/api/users/enumerations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { Waiting } from '../information/Waiting';
import { getHotLines } from '../roadAssistance/brandProgrammes';
import { RAMKAssistanceSection, TERRAssistanceSection } from '../roadAssistance/card/providerSections';
import { HotLine } from '../roadAssistance/HotLine';
import { useRoadAssistanceCardByCarIdQuery } from '../roadAssistance/queries';
import { useRouteCar } from '../roadAssistance/useRouteCar';

/** The hotlines for a car, which are always shown, even offline, and the car's road assistance card. */
export function RoadAssistanceScreen() {
  const { myGarage } = useLocale().translations;
  const { paddingBottom, paddingBottomHorizontal } = useSafeAreaStyles();
  const { commonBGWithTopShadow } = useThemedStyles();
  const params = useRouteParams('RoadAssistance');
  const { car, needs } = useRouteCar(params);
  // The id is undefined until the car is known. The hook is still called, because React needs the
  // same hooks in the same order on every render.
  const cardQuery = useRoadAssistanceCardByCarIdQuery(car?.mainInfo?.id);
  const card = cardQuery.data;
  // Joins the queries behind the car with the card query, so that one status covers both steps.
  const state = useQueryState(...needs, cardQuery);
  // Runs with an undefined card at first and again once the card has arrived, so the numbers can
  // change at that moment.
  const hotLines = getHotLines(params.brand, card);

  // Only loading has its own branch. A failure, a missing card and providers other than Zirir all
  // end in RAMKAssistanceSection, which is why it also receives `state`. A caption appears only if
  // there are several numbers to tell apart. The phone is the key, so no number may occur twice in
  // the list.
  return (
    <FullScreenBackLayout testID="ROAD_ASSISTANCE" title={myGarage.roadsideAssistance}>
      <ScrollView
        style={sharedLayoutStyles.flex}
        contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.flexGrow, styles.content]}
      >
        {state.status === 'loading' ? (
          <Waiting state={state} />
        ) : card?.provider === AssistantCardProviderEnum.Zirir ? (
          <TERRAssistanceSection vidodCard={card} />
        ) : (
          <RAMKAssistanceSection vidodCard={card} state={state} />
        )}
      </ScrollView>
      {/* At the bottom, so that the numbers are always visible and no toast covers them. */}
      <View style={[commonBGWithTopShadow, paddingBottom, styles.hotLines]}>
        {hotLines.map(({ name, phone }) => (
          <HotLine key={phone} phone={phone} caption={hotLines.length > 1 ? name : undefined} />
        ))}
      </View>
    </FullScreenBackLayout>
  );
}

/**
 * The hotlines share a row and wrap to a further one when they do not fit side by side.
 */
const styles = StyleSheet.create({
  content: { gap: 25 },
  hotLines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 12,
    paddingTop: 12,
  },
});
