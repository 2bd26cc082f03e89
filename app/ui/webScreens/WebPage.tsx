import { StyleSheet } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A web page inside the app. Links to other apps open there; a page that cannot be loaded offers a retry. */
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
