import type { LinkingOptions } from '@react-navigation/native';

import { isProdMode } from '@/services/constants/flags';
import { lookUp } from '@/services/utils/lookUp';

import type { AppRouteParams, RootRouteParams, TabRouteParams } from './routeParams';

export const APP_LINK_PREFIX = 'arvel://';

interface LinkedRoute<Params> {
  /** Each ":name" is a parameter of the route. */
  path: string;
  /**
   * Query parameters that a link may set; all others are dropped. Anybody can send a link, so list only ids of what
   * the screen shows, never parameters that control the screen, such as what it opens next.
   */
  query?: readonly (keyof NonNullable<Params>)[];
  /** The parameter with the URL of a web page. A link opens that page inside the app only when it is one of ours. */
  page?: keyof NonNullable<Params>;
  parse?: Record<string, (value: string) => unknown>;
}

type LinkedRoutes<Params> = {
  [Name in keyof Params]?: Params[Name] extends { url: string } | { link: string }
    ? LinkedRoute<Params[Name]> & { page: keyof Params[Name] }
    : string | LinkedRoute<Params[Name]>;
};

const tabs: LinkedRoutes<TabRouteParams> = {
  News: '',
  Community: { path: 'community', query: ['filterHashtag'] },
  Garage: 'garage',
  Shop: 'shop',
  Profile: 'profile',
};

/** Paths by which links, pushes and content open screens. They are printed and sent out, so never change them. */
const screens: LinkedRoutes<Omit<RootRouteParams, 'Tabs' | 'Test'>> = {
  Privacy: 'privacy',
  UserProfileEdit: 'profile/edit',
  ChangePassword: 'profile/change-password',
  Bonuses: 'profile/bonuses',
  Certificates: 'profile/certificates',
  RecoverAccess: 'auth/recover-access',
  LoginByDealer: 'auth/login-by-dealer',
  LoginByPhone: 'auth/login-by-phone',
  SignUp: 'auth/sign-up',
  AddCar: 'garage/add-car',
  QrCode: 'qr-code',
  LockEdit: 'lock/edit',
  Settings: 'settings',
  Conditions: 'conditions',
  About: 'about',
  ChangeLanguage: 'change-language',
  Documents: { path: 'documents', query: ['carId'] },
  AddDocument: { path: 'add-document', query: ['carId'] },
  CommunityCreateRepost: 'community/repost/:postId',
  CommunitySearch: 'community/search',
  CommunityMyProfile: 'community/profile/my',
  CommunityProfile: 'community/profile/:id',
  // The screen compares the tab with numbers, but a link contains a string.
  CommunityPeopleList: { path: 'community/profile/people-list/:type', parse: { type: Number } },
  PostComments: 'community/post/comments/:postId',
  PostLikedUsers: 'community/post/liked-users/:id',
  CommunityPostDetail: 'community/post/:id',
  DealersMap: { path: 'dealerLocator', query: ['dealerPointId'] },
  MyOrders: 'shop/my-orders',
  BookingCarsList: 'shop/booking-cars-list',
  CarStickerOrders: 'shop/car-sticker-orders',
  StockListModels: 'shop/car-stock/models',
  StockListCars: { path: 'shop/car-stock/cars/:modelId/:modelSKU/:title', query: ['bodyType'] },
  StockCarDetail: 'shop/car-stock/car-detail/:vehicleId/:title?',
  ProductsList: 'shop/products/:categoryId/:title?',
  ProductDetails: 'shop/products/details/:productId',
  ShopCart: 'shop/cart',
  ServiceMenu: 'service',
  CalculatorTO: { path: 'service/maintenance-calculator', query: ['dealerPointId'] },
  HistoryTO: 'service/maintenance-regulations/:backendCarId?',
  ServiceArvelWarranty: 'service/warranty',
  ServiceRoadsideAssistance: 'service/roadside-assistance',
  ServiceVehicleIndicators: 'service/indicators',
  ScheduleTestdrive: { path: 'dealers/test-drive', query: ['dealerPointId'] },
  ScheduleService: {
    path: 'service/schedule/:carId?',
    query: ['categoryId', 'dealerPointId', 'notificationTitle'],
  },
  OrderCall: { path: 'dealers/callback', query: ['dealerPointId'] },
  AskQuestion: { path: 'support/asq-question', query: ['vin', 'dealerPointId'] },
  Contacts: 'info/contacts',
  BrandHistory: 'info/brand-history',
  Notifications: 'notifications',
  NotificationSettings: 'notifications/settings',
  CalendarOfEvents: 'news/events',
  PublicationDetails: 'news/publication/:id/:title?',
  Offers: 'news/offers',
  Story: 'story/:id',
  Surveys: 'surveys',
  Survey: 'survey/:id',
  ZezBenefit: 'zez/benefits',
  Onboarding: 'onboarding',
  WebViewPDF: { path: 'web-view/pdf/:link/:title', page: 'link' },
  WebViewModal: { path: 'web-view/modal/:url/:title', page: 'url' },
  ManualModelPicker: { path: 'manual/model', query: ['modelId'] },
  ManualSearchSection: 'manual/search/:modelId',
  ManualDetail: 'manual/content/:manualId/:sectionId',
  AppSurveyOnboarding: 'app-survey/onboarding',
  AppSurvey: 'app-survey',
  WriteToDevelopers: 'write/developers',
  StockRequestSpecialOffer: 'shop/car-stock/special-offer/:vehicleId',
  ShopOrderRecipientConfig: 'shop/order/config/recipient',
  ShopOrderUserAddress: 'shop/order/config/user-address',
  ShopOrderDeliveryMethod: 'shop/order/config/delivery-method',
  ShopOrderBonusesConfig: 'shop/order/config/bonuses',
  ShopOrderPaymentMethodConfig: 'shop/order/config/payment-method',
  ShopOrderReview: 'shop/order-review/:id',
  DealerPromo: 'dealers/promo/:actionId/:dealerId/:brand',
  TopDealers: 'dealers/rating',
  ThemeConfig: 'settings/theme',
  MyAppeals: 'appeals/list',
  AppealCreate: { path: 'appeals/create', query: ['dealerPointId'] },
  AppealChat: 'appeals/chat/:id',
  JobsList: 'jobs',
  JobDetail: { path: 'job/:id', query: ['type'] },
  ContestDetail: 'contest/:id',
};

const routes: LinkedRoutes<AppRouteParams> = { ...tabs, ...screens };

export function getLinkedRoute(name?: string): LinkedRoute<Record<string, unknown>> | undefined {
  const route = lookUp(routes, name) as string | LinkedRoute<Record<string, unknown>> | undefined;
  return typeof route === 'string' ? { path: route } : route;
}

const toPaths = (linkedRoutes: object) =>
  Object.fromEntries(
    Object.keys(linkedRoutes).map((name) => {
      const { path = '', parse } = getLinkedRoute(name) ?? {};
      return [name, { path, parse }];
    }),
  );

/** In the format of React Navigation. */
export const linkingTable: LinkingOptions<RootRouteParams>['config'] = {
  // Screens opened by a link are above the tabs, so that going back ends there.
  initialRouteName: 'Tabs',
  screens: {
    Tabs: { path: '', initialRouteName: 'News', screens: toPaths(tabs) },
    ...toPaths(screens),
    // For developers and for tests of the UI kit. Release builds do not have this route.
    ...(!isProdMode && {
      Test: {
        path: 'developer',
        initialRouteName: 'TestMenu',
        screens: { TestMenu: '', Gallery: 'gallery' },
      },
    }),
  },
};
