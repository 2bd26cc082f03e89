import { BookingCarApi } from './BookingCarApi';
import { ShopApi } from './ShopApi';
import { ShopBestOffersApi } from './ShopBestOffersApi';
import { ShopCartApi } from './ShopCartApi';
import { ShopImportsApi } from './ShopImportsApi';
import { ShopModelInfoApi } from './ShopModelInfoApi';
import { ShopOrdersApi } from './ShopOrdersApi';
import { ShopOrdersInfoApi } from './ShopOrdersInfoApi';
import { ShopSpecialOffersApi } from './ShopSpecialOffersApi';
import { UnifiedFormApi } from './UnifiedFormApi';

export const shopApis = [
  BookingCarApi,
  ShopApi,
  ShopBestOffersApi,
  ShopCartApi,
  ShopImportsApi,
  ShopModelInfoApi,
  ShopOrdersApi,
  ShopOrdersInfoApi,
  ShopSpecialOffersApi,
  UnifiedFormApi,
];
