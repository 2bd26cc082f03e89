import { ScrollView } from 'react-native';

import { ShareCampaignsEnum, ShareLinks } from '@/navigation/shareLinks';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useShareLink } from '@/navigation/useShareLink';
import { useLocale } from '@/services/locale/useLocale';
import { formatMindboxPrice } from '@/services/marketing/mindboxFormats';
import { useProductViewReport } from '@/services/marketing/viewReports';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { IconEnum } from '@/ui/theme/icons';

import { ShopTopBar, ShopTopBarButton } from '../catalogue/ShopTopBar';
import { type EcomRoute, getEcomProductDto } from '../ecommerce/ecomRecords';
import { useTrackEcomOpenProductDetail } from '../ecommerce/ecomTracking';
import { ProductDescription } from '../product/ProductDescription';
import { ShopProductCartControlButton } from '../product/ShopProductCartControlButton';
import { useProductByIdQuery } from '../queries/catalogueQueries';
import type { ShopRouteParams } from '../routeParams';

function getSearchReferrer(previous?: EcomRoute) {
  const searchQuery = (previous?.params as ShopRouteParams['ProductsList'])?.filters?.name;
  return previous && searchQuery ? { screen: { name: previous.name, searchQuery } } : undefined;
}

export function ProductDetails() {
  const { common } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { productId } = useRouteParams('ProductDetails');
  const query = useProductByIdQuery(productId);
  const { data: product } = query;

  useTrackEcomOpenProductDetail(getEcomProductDto(product), getSearchReferrer, [product?.id]);
  useProductViewReport(
    'arvel',
    productId,
    product && { price: product.price, customFields: { price: formatMindboxPrice(product.price) } },
  );

  const shareLink = useShareLink();
  const share = () =>
    shareLink({
      title: product && decodeHtml(product.name),
      campaign: ShareCampaignsEnum.Store,
      template: ShareLinks.Shop,
      additionalParams: { deep_link_sub1: String(productId) },
    });

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      testID="PRODUCT_DETAILS"
      renderTopBar={
        <ShopTopBar hideFiltersButton>
          <ShopTopBarButton
            icon={IconEnum.Share}
            label={common.share}
            testID="SHARE_BUTTON"
            onPress={share}
          />
        </ShopTopBar>
      }
    >
      <QueryView query={query} loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}>
        {(loaded) => (
          <>
            <ScrollView contentContainerStyle={paddingBottomHorizontal}>
              <ProductDescription key={loaded.id} product={loaded} />
            </ScrollView>
            <ShopProductCartControlButton product={loaded} />
          </>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}
