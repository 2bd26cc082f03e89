/*
 * Maps route names to their screens. Each lazy entry pairs an `import()` callback with the name of
 * the export to take from that module, so renaming a screen means changing both.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { RouteTable } from '@/navigation/routeTable';

import { NoInternet } from './NoInternet';
import type { UiRouteParams } from './routeParams';

export const uiRoutes: RouteTable<UiRouteParams> = {
  WebViewPDF: { screen: lazyScreen(() => import('./WebViewPDF'), 'WebViewPDF') },
  Soon: { screen: lazyScreen(() => import('./Soon'), 'Soon') },
  // Not lazy: offline, its code could not be loaded.
  NoInternet: { screen: NoInternet },
  WebView: { screen: lazyScreen(() => import('./WebViewScreen'), 'WebViewScreen') },
  WebViewModal: {
    screen: lazyScreen(() => import('./WebViewModal'), 'WebViewModal'),
    isModal: true,
  },
};
