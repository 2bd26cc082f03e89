import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { QueryFailure } from '@/ui/kit/requests/QueryFailure';

import { useMethodLabels } from '../checkout/methodLabels';
import { ShopOrderRadioConfig } from '../checkout/ShopOrderRadioConfig';
import { FakePaymentMethodEnum } from '../draft/shopOrderInfo';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';
import { useShopPaymentMethodsQuery } from '../queries/deliveryQueries';

/** Marks a method that is shown but not available yet. */
const FAKE = 'fake';

export function ShopOrderPaymentMethodConfig() {
  const texts = useLocale().translations.shop.createOrder;
  const { getPaymentLabel } = useMethodLabels();
  const methods = useShopPaymentMethodsQuery(useShopOrderInfo().info.address?.city ?? '');
  const state = useQueryState(methods);
  const offered = methods.data ?? [];
  const announced = Object.values(FakePaymentMethodEnum).map((id) => ({
    id,
    name: texts.paymentMethods[id],
    actionFile: FAKE,
  }));

  return (
    <ShopOrderRadioConfig
      title={texts.paymentMethod}
      orderInfoKey="payment"
      data={[...offered, ...announced]}
      loadableData={offered}
      isLoading={state.status === 'loading'}
      disabledFunc={({ actionFile }) => actionFile === FAKE}
      getOptionLabel={getPaymentLabel}
    >
      <Typography size={12} colorVariant="SecondaryText">
        {texts.limitedPaymentMethods}
      </Typography>
      <QueryFailure isCompact state={state} />
    </ShopOrderRadioConfig>
  );
}
