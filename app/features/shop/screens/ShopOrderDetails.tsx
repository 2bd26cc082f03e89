import { StyleSheet } from 'react-native';

import { ShopOrderProductResponseTypeEnum } from '@/api/shop/enumerations';
import type { ShopOrderResponse } from '@/api/shop/orderRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { DeliverySection, GoodsSection, PaymentSection, RecipientSection } from '../orders/detailsSections';
import { OrderStateTag } from '../orders/OrderStateTag';
import { useReturnAndCancel } from '../orders/useReturnAndCancel';
import { useShopOrderByIdQuery } from '../queries/orderQueries';
import { ShopOrderStatusEnum } from '../shopEnums';

export function ShopOrderDetails() {
  const { formatString, shop } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const query = useShopOrderByIdQuery(useRouteParams('ShopOrderDetails').id);

  return (
    <FullScreenBackLayout
      useScrollView
      testID="ORDER_DETAILS"
      title={query.data ? formatString(shop.orderDetails.title, query.data.zivivirId) : undefined}
      contentContainerStyle={[paddingBottomHorizontal, styles.page]}
      refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(query.refetch())} />}
    >
      <QueryView
        query={query}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
        empty={<NoOrder />}
      >
        {(order) => (
          <>
            <OrderStateTag state={order.status} />
            <RecipientSection order={order} />
            <GoodsSection order={order} />
            <DeliverySection order={order} />
            <PaymentSection order={order} />
            <Spacer />
            <OrderActions {...order} />
          </>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}

function OrderActions({ id, status, items }: ShopOrderResponse) {
  const { certificates, shop } = useLocale().translations;
  const navigation = useAppNavigation();
  const { action, isCancelling, handlePressReturnAndCancel } = useReturnAndCancel(id, status);
  const hasCertificates = items.some(({ type }) => type === ShopOrderProductResponseTypeEnum.Certificate);

  return (
    <>
      {status === ShopOrderStatusEnum.Completed && hasCertificates && (
        <ButtonWithText text={certificates.title} onPress={() => navigation.navigate('Certificates')} />
      )}
      {action && (
        <ButtonWithText
          text={shop.returnAndCancel[`${action}Button`]}
          styleVariant={ButtonStyleVariantEnum.Secondary}
          disabled={isCancelling}
          isLoading={isCancelling}
          onPress={() => void handlePressReturnAndCancel()}
        />
      )}
    </>
  );
}

function NoOrder() {
  const { common } = useLocale().translations;
  const { returnTo } = useSafeNavigation();
  return (
    <>
      <NothingFound />
      <TypographicButton onClick={() => returnTo('MyOrders')}>{common.back}</TypographicButton>
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingTop: 10 } });
