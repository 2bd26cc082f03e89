import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import { NoInternet } from './NoInternet';
import type { UiRouteParams } from './routeParams';

export const uiRoutes: RouteTable<UiRouteParams> = {
  WebViewPDF: { screen: lazyScreen(async () => (await import('./WebViewPDF')).WebViewPDF) },
  Soon: { screen: lazyScreen(async () => (await import('./Soon')).Soon) },
  // Without a connection its code could not be fetched.
  NoInternet: { screen: NoInternet },
  WebView: { screen: lazyScreen(async () => (await import('./WebViewScreen')).WebViewScreen) },
  WebViewModal: {
    screen: lazyScreen(async () => (await import('./WebViewModal')).WebViewModal),
    isModal: true,
  },
};
