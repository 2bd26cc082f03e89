/*
 * Shows one work order from a car's service history. The route's `wid` becomes a number, the query
 * loads the order with it, and `QueryView` hands the loaded order to `WorkOrder`, which draws a
 * survey button, a set of facts and the priced works. While there is no order, the loading or
 * empty state takes the place of that content, under the same top bar.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LSWorkOrder } from '@/api/garage/serviceRecords';
import { useWorkOrderByIdQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getSurveyState } from '../visits/getSurveyState';

/**
 * Used when the route has no title. Because of `||`, an empty title is replaced as well.
 */
const DEFAULT_TITLE = 'ARVEL X12';

export function ServiceHistoryDetails() {
  const { common } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { wid, title } = useRouteParams('ServiceHistoryDetails');
  // A missing or non-numeric `wid` gives NaN. That is falsy, so `enabled` below keeps the query
  // from asking for a work order without a usable id.
  const workOrderId = Number(wid);
  const order = useWorkOrderByIdQuery(workOrderId, { enabled: !!workOrderId });

  return (
    <FullScreenBackLayout
      useScrollView
      testID="WORK_ORDER"
      renderTopBar={<ModalTopBar title={title || DEFAULT_TITLE} />}
      contentContainerStyle={paddingBottomHorizontal}
    >
      <QueryView
        query={order}
        loading={listStateLoader}
        empty={<ListStateEmpty title={common.nothingFound} />}
      >
        {(data) => <WorkOrder order={data} workOrderId={workOrderId} />}
      </QueryView>
    </FullScreenBackLayout>
  );
}

/**
 * `workOrderId` is passed beside the order because the survey route takes the id from the route
 * and not a field of the loaded data.
 */
function WorkOrder({ order, workOrderId }: { order: LSWorkOrder; workOrderId: number }) {
  const { carService, common, myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const { close } = useSafeNavigation();
  // A falsy state hides the button. 'open' offers the rating, while 'passed' leaves the button
  // visible but disabled, with the text that the survey is complete.
  const survey = getSurveyState(order);

  // The unit is added only to a truthy mileage: 45000 becomes "45000" plus the translated unit, 0
  // stays a bare 0, and null or undefined reaches the `??` below and is shown as a dash. The
  // labels also serve as React keys, so two facts must not share one.
  const facts = [
    { label: carService.mileage, value: order.Odometer ? `${order.Odometer} ${common.km}` : order.Odometer },
    { label: myGarage.vehicleRegistration, value: order.LicencePlate },
    { label: carService.visitReason, value: order.Reason },
    { label: carService.serviceCenter, value: order.DealerDescr },
    { label: carService.workOrderNumber, value: order.WorkorderNumber },
  ];

  // `replace` puts the survey in the place of this screen, so going back from it does not return
  // here. The `isFocused` check drops a tap that arrives when the screen has already lost focus.
  // Without `Rows` the last block shows just its heading, and a row without `RowId` falls back to
  // its index as the key.
  return (
    <>
      {survey && (
        <TypographicButton
          variant="secondary"
          color="black"
          isDisabled={survey === 'passed'}
          style={sharedLayoutStyles.mt16}
          onClick={() => navigation.isFocused() && navigation.replace('CSISurvey', { workOrderId })}
        >
          {survey === 'open' ? carService.rateYourVisit : carService.satisfactionSurveyComplete}
        </TypographicButton>
      )}
      {facts.map(({ label, value }) => (
        <Block key={label} label={label}>
          <Fact colorVariant="SecondaryText">{value ?? '—'}</Fact>
        </Block>
      ))}
      <Block label={carService.worksDescription}>
        {order.Rows?.map(({ RowId, Descr, TotalSum }, index) => (
          <View key={RowId ?? index} style={[sharedLayoutStyles.row, sharedLayoutStyles.gap16]}>
            <Fact colorVariant="SecondaryText" style={sharedLayoutStyles.flex}>
              {Descr}
            </Fact>
            <Fact>{formattedPrice(TotalSum)}</Fact>
          </View>
        ))}
      </Block>
      <Spacer />
      <TypographicButton style={sharedLayoutStyles.mt20} onClick={close}>
        {common.back}
      </TypographicButton>
    </>
  );
}

/**
 * The props are spread last, so a caller can override the size and the weight.
 */
const Fact = (props: TypographyProps) => <Typography size={14} fontWeight={700} {...props} />;

/**
 * Wraps a label and its content in one bordered section. The facts and the list of works both use
 * it, so a change here affects both.
 */
function Block({ label, children }: PropsWithChildren<{ label: string }>) {
  const { secondary300BC } = useThemedStyles();
  return (
    <View style={[styles.block, secondary300BC]}>
      <Fact>{label}</Fact>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8, paddingVertical: 16, borderBottomWidth: 1 } });
