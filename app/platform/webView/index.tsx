import { useImperativeHandle, useRef } from 'react';
import type * as SdkModule from 'react-native-webview';

import type { WebViewProps, WebViewState } from './types';
import { toWebAddress } from './webAddress';

// Loaded by the first view: the SDK fails at once where its native half is missing, as in tests.
const getSdk = () => require('react-native-webview') as typeof SdkModule;

interface SdkState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

const toState = ({ url, title, loading, canGoBack }: SdkState): WebViewState => ({
  url,
  title,
  isLoading: loading,
  canGoBack,
});

export function WebView({ ref, url, ...props }: WebViewProps) {
  const { WebView: SdkWebView } = getSdk();
  const view = useRef<SdkModule.WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    postMessage: (text) => view.current?.postMessage(text),
  }));

  const address = toWebAddress(url);
  const { onStateChange, onLoadProgress, onMessage } = props;
  return (
    <SdkWebView
      bounces={props.isBouncing}
      domStorageEnabled
      javaScriptEnabled
      nestedScrollEnabled={props.isNestedScrollEnabled}
      onLoadProgress={({ nativeEvent }) =>
        onLoadProgress?.({ ...toState(nativeEvent), progress: nativeEvent.progress })
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={(state) => onStateChange?.(toState(state))}
      // Links of any other kind (a bank's app on a payment page, a telephone number) go to the system.
      originWhitelist={['http://*', 'https://*']}
      overScrollMode={props.isBouncing === false ? 'never' : 'always'}
      ref={view}
      source={address ? { uri: address } : undefined}
      startInLoadingState={props.isLoadingShown}
      style={props.style}
    />
  );
}
