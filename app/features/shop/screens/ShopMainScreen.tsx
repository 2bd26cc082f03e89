import { useRoute } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { type PropsWithChildren, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { StoriesCarousel } from '@/features/news/stories/StoriesCarousel';
import { navigateTo } from '@/navigation/navigationRef';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { productItemWidth, ProductsListItem } from '../catalogue/ProductsListItem';
import { ShopTopBar } from '../catalogue/ShopTopBar';
import { useOrderPlacing } from '../checkout/useOrderPlacing';
import { getEcomScreen } from '../ecommerce/ecomRecords';
import { useTrackEcomOpenPage } from '../ecommerce/ecomTracking';
import { ShopFilterProductsMode as Mode } from '../filterState/ShopFilterProductsMode';
import { bestOffersItemWidth, ShopBestOffersItem } from '../main/ShopBestOffersItem';
import { getShopLists } from '../main/shopLists';
import { AutoGoodsPicture, DriverGoodsPicture } from '../main/shopPictures';
import { ShopSpecialOffersCard } from '../main/ShopSpecialOffersCard';
import { ShopStrip } from '../main/ShopStrip';
import { ShopSupport } from '../main/ShopSupport';
import {
  usePreviewProductsQuery,
  useShopBestOffersInfiniteQuery,
  useShopSpecialOffersInfiniteQuery,
} from '../queries/catalogueQueries';
import type { ShopRouteParams } from '../routeParams';

type ListParams = NonNullable<ShopRouteParams['ProductsList']>;

const { contentAboveTabBar, flexGrow0, forceFullWidth, gap12, gap16, paddingHorizontal, row } =
  sharedLayoutStyles;

const openList = (params: ListParams) => navigateTo('ProductsList', params);

/** Refetches a failed section on focus: the tab never unmounts, so nothing else would retry. */
function useSection<Data>({
  data,
  isError,
  refetch,
}: Pick<UseQueryResult<Data>, 'data' | 'isError' | 'refetch'>) {
  useRefetchOnScreenFocus(() => isError && refetch());
  return data;
}

/** Hides sections that fail to load. */
export function ShopMainScreen() {
  const { common, shop } = useLocale().translations;
  const { noEffects, secondary300 } = useAppTheme();
  const { isAuth } = useAuth();
  const { guestOrders } = useOrderPlacing();
  const mainBrand = useCarsMainBrandName();
  const lists = getShopLists(useAppConfigQuery().data?.shopCategoryBrandIds, mainBrand);
  const offerPages = useSection(useShopBestOffersInfiniteQuery());
  const bestOffers = useMemo(() => offerPages?.pages.flatMap(({ data }) => data), [offerPages]);
  const specialOffer = useSection(useShopSpecialOffersInfiniteQuery())?.pages[0]?.data[0];
  useTrackEcomOpenPage(getEcomScreen(useRoute()));

  const renderBrand = (title: string, filters: ShopCatalogFilterBodyDto, mode: Mode, testID: string) => (
    <ProductsPreview heading={title} filter={filters} more={{ title, mode, filters }} moreTestID={testID} />
  );

  return (
    <FullScreenBackLayout
      useScrollView
      isBackgroundStaticImage
      testID="SHOP_SCREEN"
      renderTopBar={<ShopTopBar isBackHidden hideFiltersButton title={shop.products.title} />}
      contentContainerStyle={[paddingHorizontal, gap16, contentAboveTabBar]}
    >
      <View testID="SHOP_SEARCH_INPUT">
        <SearchInput
          placeholder={shop.search}
          editable={false}
          onPress={() => openList({ filters: lists.search, isAutoSearchFocus: true })}
        />
      </View>
      <View style={[row, gap12]}>
        <ShopMainCardButton
          text={shop.autoGoods}
          onPress={() => openList({ mode: Mode.Vehicle, filters: lists.vehicle })}
        >
          <AutoGoodsPicture />
        </ShopMainCardButton>
        <ShopMainCardButton
          text={shop.manGoods}
          onPress={() => openList({ mode: Mode.Driver, filters: lists.driver })}
        >
          <DriverGoodsPicture />
        </ShopMainCardButton>
      </View>
      {(isAuth || guestOrders.length > 0) && (
        <ButtonWithText
          text={shop.myOrders.title}
          styleVariant={
            noEffects ? ButtonStyleVariantEnum.WhitePrimary : ButtonStyleVariantEnum.SecondaryBlack
          }
          // The white button needs a border on a white page.
          defaultBorderColor={secondary300}
          onPress={() => navigateTo('MyOrders')}
        />
      )}
      <StoriesCarousel
        storiesPosition={StoriesResponsePositionEnum.ShopTop}
        containerStyle={[flexGrow0, forceFullWidth]}
      />
      <ShopStrip
        heading={shop.bestOffers}
        items={bestOffers}
        itemWidth={bestOffersItemWidth}
        gap={12}
        renderItem={(offer) => <ShopBestOffersItem offer={offer} />}
      />
      <ProductsPreview
        heading={common.recommendations}
        filter={lists.topPreview}
        more={{ title: shop.recommendations, mode: Mode.Popularity, filters: lists.top }}
      />
      {specialOffer && <ShopSpecialOffersCard offer={specialOffer} />}
      {renderBrand(shop.forArvelOwners, lists.arvel, Mode.ArvelProducts, 'MORE_ARVEL')}
      {renderBrand(shop.forLunaroOwners, lists.lunaro, Mode.LunaroProducts, 'MORE_LUNARO')}
      <ShopSupport />
    </FullScreenBackLayout>
  );
}

interface ProductsPreviewProps {
  heading: string;
  filter: ShopCatalogFilterBodyDto;
  more: ListParams;
  moreTestID?: string;
}

function ProductsPreview({ filter, more, ...strip }: ProductsPreviewProps) {
  const products = useSection(usePreviewProductsQuery(filter));
  return (
    <ShopStrip
      {...strip}
      items={products}
      itemWidth={productItemWidth}
      renderItem={(product) => <ProductsListItem product={product} />}
      onMore={() => openList(more)}
    />
  );
}

function ShopMainCardButton({
  text,
  onPress,
  children,
}: PropsWithChildren<{ text: string; onPress: () => void }>) {
  const { altBackground } = useAppTheme();
  return (
    <StyledTouchableOpacity style={[styles.card, { backgroundColor: altBackground }]} onPress={onPress}>
      <View style={styles.picture}>{children}</View>
      <Typography keepsWords size={20} fontWeight={600}>
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { ...getTileShape(175), flex: 1, padding: 12 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
