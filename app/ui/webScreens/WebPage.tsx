import { StyleSheet } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A web page inside the app. It hands other links to their apps, and offers a retry when it cannot be had. */
export function WebPage(props: WebViewProps) {
  const { commonBackground } = useThemedStyles();
  return (
    <WebView
      onOtherLink={(address) => void tryToOpenLink(address)}
      renderFailure={(retry) => (
        <LoadFailure style={[StyleSheet.absoluteFill, commonBackground]} onRetry={retry} />
      )}
      {...props}
    />
  );
}
