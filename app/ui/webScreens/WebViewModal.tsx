import { type RouteProp, useRoute } from '@react-navigation/native';

import { WebView } from '@/platform/webView';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { UiRouteParams } from './routeParams';

export function WebViewModal() {
  const { url } = useRoute<RouteProp<UiRouteParams, 'WebViewModal'>>().params;
  return (
    <FullScreenBackLayout renderTopBar={<ModalTopBar />} testID="WEB_VIEW_MODAL">
      <WebView url={url} style={sharedLayoutStyles.flex} />
    </FullScreenBackLayout>
  );
}
