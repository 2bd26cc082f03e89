import type { UiRouteParams } from '@/ui/webScreens/routeParams';

import type { Backstage, TourTable } from '../stop';

const brandPage = ({ sandboxUrl }: Backstage) => ({ url: `${sandboxUrl}/pages/privacy` });

export const uiTour: TourTable<UiRouteParams> = {
  WebViewPDF: {
    params: (backstage) => ({ link: brandPage(backstage).url, title: 'Правила программы' }),
    shows: 'Правила программы',
  },
  Soon: { shows: 'Скоро появится', wayBack: 'none' },
  NoInternet: { shows: { testId: 'NO_INTERNET' } },
  WebView: { params: brandPage, shows: { testId: 'WEB_VIEW' } },
  WebViewModal: { params: brandPage, shows: { testId: 'WEB_VIEW_MODAL' } },
};
