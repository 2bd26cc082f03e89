import { BookingCarApi as BookingCarApiClass } from '@/api/shop/BookingCarApi';
import { ShopApi as ShopApiClass } from '@/api/shop/ShopApi';
import { ShopBestOffersApi as ShopBestOffersApiClass } from '@/api/shop/ShopBestOffersApi';
import { ShopCartApi as ShopCartApiClass } from '@/api/shop/ShopCartApi';
import { ShopModelInfoApi as ShopModelInfoApiClass } from '@/api/shop/ShopModelInfoApi';
import { ShopOrdersApi as ShopOrdersApiClass } from '@/api/shop/ShopOrdersApi';
import { ShopOrdersInfoApi as ShopOrdersInfoApiClass } from '@/api/shop/ShopOrdersInfoApi';
import { ShopSpecialOffersApi as ShopSpecialOffersApiClass } from '@/api/shop/ShopSpecialOffersApi';
import { UnifiedFormApi as UnifiedFormApiClass } from '@/api/shop/UnifiedFormApi';

import { createAuthorisedApi } from '../createApi';

export const ShopApi = createAuthorisedApi(ShopApiClass);
export const BookingCarApi = createAuthorisedApi(BookingCarApiClass);
export const ShopCartApi = createAuthorisedApi(ShopCartApiClass);
export const ShopModelInfoApi = createAuthorisedApi(ShopModelInfoApiClass);
export const ShopOrdersApi = createAuthorisedApi(ShopOrdersApiClass);
export const ShopBestOffersApi = createAuthorisedApi(ShopBestOffersApiClass);
export const ShopSpecialOffersApi = createAuthorisedApi(ShopSpecialOffersApiClass);
export const ShopOrdersInfoApi = createAuthorisedApi(ShopOrdersInfoApiClass);
export const UnifiedFormApi = createAuthorisedApi(UnifiedFormApiClass);
