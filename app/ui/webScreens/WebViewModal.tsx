/*
 * Shows the `url` of the current route as a web page that fills the layout under a modal top bar.
 * Opening other links and retrying a failed load are left to `WebPage`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { UiRouteParams } from './routeParams';
import { WebPage } from './WebPage';

export function WebViewModal() {
  const { url } = useRoute<RouteProp<UiRouteParams, 'WebViewModal'>>().params;
  return (
    <FullScreenBackLayout renderTopBar={<ModalTopBar />} testID="WEB_VIEW_MODAL">
      <WebPage url={url} style={sharedLayoutStyles.flex} />
    </FullScreenBackLayout>
  );
}
