import { useIsMutating, useQueryClient } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { formattedPrice } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CartItem } from '../cart/CartItem';
import { useCart } from '../cart/useCart';
import { useChangeNotice } from '../cart/useChangeNotice';
import {
  CART_EDIT_KEY,
  fetchShopCart,
  fetchShopCartCheck,
  useCheckShopCartQuery,
  useShopCartQuery,
} from '../queries/cartQueries';
import { getCartCheckQueryKey, getShopCartQueryKey } from '../queries/keys';

/** Not translated: Russian in both languages. */
const TOTAL = 'Сумма заказа:';

/** The checkout opens only if the cart check finds no problems. */
export function ShopCart() {
  const { common, shop } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const navigation = useAppNavigation();
  const { whenFocused } = useSafeNavigation();
  const client = useQueryClient();
  const { cartId, clear } = useCart();
  const cart = useShopCartQuery(cartId);
  const check = useCheckShopCartQuery(cartId);
  const isEditing = useIsMutating({ mutationKey: CART_EDIT_KEY }) > 0;
  const lines = cart.data?.products ?? [];

  const refetchCart = () => void Promise.all([cart.refetch(), check.refetch()]);
  useRefetchOnScreenFocus(refetchCart);
  useChangeNotice(check.data, refetchCart);

  const { send: deleteAll } = useSend(clear);

  // Not `refetch`: it returns the old data after a failure, and waits forever while offline.
  const { send: placeOrder, isSending } = useSend(
    () =>
      Promise.all([
        fetchShopCart(cartId).then((fresh) =>
          client.setQueryData<typeof fresh>(getShopCartQueryKey(cartId), fresh),
        ),
        fetchShopCartCheck(cartId).then((fresh) =>
          client.setQueryData<typeof fresh>(getCartCheckQueryKey(cartId), fresh),
        ),
      ]),
    {
      onSuccess: ([fresh, findings]) => {
        const isClean = !!findings && Object.keys(findings).length === 0;
        if (fresh?.products.length && isClean) whenFocused(() => navigation.navigate('ShopCreateOrder'));
      },
    },
  );
  const isChecking = isSending || check.isRefetching;

  const topBar = (
    <TopBar title={shop.cart.title}>
      {lines.length > 0 && (
        <StyledTouchableOpacity testID="DELETE_ALL" hitSlop={UXTapZone} onPress={() => void deleteAll()}>
          <Typography size={14} colorVariant="SecondaryText">
            {common.deleteAll}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </TopBar>
  );

  return (
    <FullScreenBackLayout testID="SHOP_CART" renderTopBar={topBar}>
      <FlatList
        data={lines}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <CartItem {...item} validationData={check.data?.[item.id]} />}
        contentContainerStyle={[sharedLayoutStyles.commonList, sharedLayoutStyles.gap12]}
        refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(check.refetch())} />}
        ListEmptyComponent={
          <QueryView
            query={cart}
            loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
            empty={
              <Empty icon={IconEnum.Cart} text={shop.cartIsEmpty} containerStyle={sharedLayoutStyles.flex} />
            }
          />
        }
      />
      <View
        style={[
          sharedLayoutStyles.rowCenter,
          sharedLayoutStyles.paddingHorizontal,
          styles.total,
          secondary300BC,
        ]}
      >
        <Typography>{TOTAL}</Typography>
        <Typography size={20} fontWeight={700} testID="TOTAL_PRICE">
          {formattedPrice(lines.reduce((sum, { count, price }) => sum + count * price, 0))}
        </Typography>
      </View>
      <ButtonWithSafeArea
        style={sharedLayoutStyles.marginHorizontal}
        isDisabled={!lines.length || isChecking || isEditing}
        isLoading={isChecking || cart.isLoading}
        onClick={() => void placeOrder()}
      >
        {shop.submitOrder}
      </ButtonWithSafeArea>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  total: { justifyContent: 'space-between', paddingVertical: 16, borderTopWidth: 1 },
});
