/*
 * Shows the PDF of the current route under its title. `WebPage` is given what `getPdfLink` returns
 * for the route's `link`, not the link itself, with the loading state and nested scrolling
 * switched on.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { getPdfLink } from '@/services/utils/webPages';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { UiRouteParams } from './routeParams';
import { WebPage } from './WebPage';

export function WebViewPDF() {
  const { link, title } = useRoute<RouteProp<UiRouteParams, 'WebViewPDF'>>().params;
  return (
    <FullScreenBackLayout title={title} fixTitleOverflow testID="WEB_VIEW_PDF">
      <WebPage url={getPdfLink(link)} isLoadingShown isNestedScrollEnabled style={sharedLayoutStyles.flex} />
    </FullScreenBackLayout>
  );
}
