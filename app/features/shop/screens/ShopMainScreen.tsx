import { useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import { ShopCatalogFilterBodyDtoTabsEnum } from '@/api/shop/enumerations';
import { useCarsMainBrandName } from '@/features/garage/cars/useCarsMainBrandName';
import { StoriesCarousel } from '@/features/news/stories/StoriesCarousel';
import { navigateTo } from '@/navigation/navigationRef';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { productItemWidth, ProductsListItem } from '../catalogue/ProductsListItem';
import { ShopTopBar } from '../catalogue/ShopTopBar';
import { getEcomScreen } from '../ecommerce/ecomRecords';
import { useTrackEcomOpenPage } from '../ecommerce/ecomTracking';
import { ShopFilterProductsMode as Mode } from '../filterState/ShopFilterProductsMode';
import { bestOffersItemWidth, ShopBestOffersItem } from '../main/ShopBestOffersItem';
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
const tabs = [ShopCatalogFilterBodyDtoTabsEnum.TopMonth, ShopCatalogFilterBodyDtoTabsEnum.TopWeek];

/** The configuration gives numbers and may lack any of them; the shop's ids are texts. */
const toIds = (...ids: (number | string | null | undefined)[]) => ids.filter((id) => id != null).map(String);
const unlessEmpty = (ids: string[]) => (ids.length ? ids : undefined);
const openList = (params: ListParams) => navigateTo('ProductsList', params);

/** The shop's tab. A section that cannot be loaded is left out. */
export function ShopMainScreen() {
  const { common, shop } = useLocale().translations;
  const { noEffects } = useAppTheme();
  const { isAuth } = useAuth();
  const mainBrand = useCarsMainBrandName();
  const { ARVEL, LUNARO } = useAppConfigQuery().data?.shopCategoryBrandIds ?? {};
  const bestOffers = useShopBestOffersInfiniteQuery().data?.pages.flatMap(({ data }) => data);
  const specialOffer = useShopSpecialOffersInfiniteQuery().data?.pages[0]?.data[0];
  useTrackEcomOpenPage(getEcomScreen(useRoute()));

  const arvelIds = toIds(ARVEL?.driver, ARVEL?.vehicle);
  const lunaroIds = toIds(LUNARO?.driver, LUNARO?.vehicle);
  const allIds = [...arvelIds, ...lunaroIds];
  const ownIds = mainBrand === BrandConfigEnum.Arvel ? arvelIds : lunaroIds;

  const openGoods = (mode: Mode.Vehicle | Mode.Driver) =>
    openList({ mode, filters: { rootCategoryIds: unlessEmpty(toIds(LUNARO?.[mode], ARVEL?.[mode])) } });
  const renderBrand = (title: string, rootCategoryIds: string[], mode: Mode, testID: string) => (
    <ProductsPreview
      heading={title}
      filter={{ rootCategoryIds }}
      more={{ title, mode, filters: { rootCategoryIds } }}
      moreTestID={testID}
    />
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
          onPress={() => openList({ filters: { rootCategoryIds: allIds }, isAutoSearchFocus: true })}
        />
      </View>
      <View style={[row, gap12]}>
        <ShopMainCardButton text={shop.autoGoods} onPress={() => openGoods(Mode.Vehicle)}>
          <AutoGoodsPicture />
        </ShopMainCardButton>
        <ShopMainCardButton text={shop.manGoods} onPress={() => openGoods(Mode.Driver)}>
          <DriverGoodsPicture />
        </ShopMainCardButton>
      </View>
      {isAuth && (
        <ButtonWithText
          text={shop.myOrders.title}
          styleVariant={
            noEffects ? ButtonStyleVariantEnum.WhitePrimary : ButtonStyleVariantEnum.SecondaryBlack
          }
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
        filter={{ rootCategoryIds: mainBrand ? ownIds : allIds, tabs }}
        more={{
          title: shop.recommendations,
          mode: Mode.Popularity,
          filters: { rootCategoryIds: mainBrand ? undefined : unlessEmpty(allIds), tabs },
        }}
      />
      {specialOffer && <ShopSpecialOffersCard offer={specialOffer} />}
      {renderBrand(shop.forArvelOwners, arvelIds, Mode.ArvelProducts, 'MORE_ARVEL')}
      {renderBrand(shop.forLunaroOwners, lunaroIds, Mode.LunaroProducts, 'MORE_LUNARO')}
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
  const { data } = usePreviewProductsQuery(filter);
  return (
    <ShopStrip
      {...strip}
      items={data}
      itemWidth={productItemWidth}
      renderItem={(product) => <ProductsListItem product={product} />}
      onMore={() => openList(more)}
    />
  );
}

/** Its child is the picture. */
function ShopMainCardButton({
  text,
  onPress,
  children,
}: PropsWithChildren<{ text: string; onPress: () => void }>) {
  const { altBackground } = useAppTheme();
  return (
    <StyledTouchableOpacity style={[styles.card, { backgroundColor: altBackground }]} onPress={onPress}>
      <View style={styles.picture}>{children}</View>
      <Typography size={20} fontWeight={600}>
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, height: 175, paddingTop: 12, paddingLeft: 12, borderRadius: 20, overflow: 'hidden' },
  picture: { position: 'absolute', right: 0, bottom: 0 },
});
