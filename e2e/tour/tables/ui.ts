/*
 * Lists the tour stops for the app's web pages and its plain notice screens; `Soon` comes last in
 * its batch, because it cannot be left.
 */
import type { UiRouteParams } from '@/ui/webScreens/routeParams';

import type { SandboxAccess, TourTable } from '../stop';

const brandPage = ({ sandboxUrl }: SandboxAccess) => ({ url: `${sandboxUrl}/pages/privacy` });

export const uiTour: TourTable<UiRouteParams> = {
  WebViewPDF: {
    // This route takes the address as `link`, not as `url`.
    params: (sandbox) => ({ link: brandPage(sandbox).url, title: 'Правила программы' }),
    shows: 'Правила программы',
  },
  Soon: { shows: 'Скоро появится', backButton: 'none' },
  NoInternet: { shows: { testId: 'NO_INTERNET' } },
  WebView: { params: brandPage, shows: { testId: 'WEB_VIEW' } },
  WebViewModal: { params: brandPage, shows: { testId: 'WEB_VIEW_MODAL' } },
};
