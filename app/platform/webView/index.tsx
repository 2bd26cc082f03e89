import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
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
    // The SDK's own message reaches the page's document only, not its window.
    postMessage: (text) =>
      view.current?.injectJavaScript(
        `window.dispatchEvent(new MessageEvent('message', ${JSON.stringify({ data: text })}));`,
      ),
  }));

  const address = toWebAddress(url);
  const { onStateChange, onLoadProgress, onMessage, onOtherLink, renderFailure } = props;
  const { backgroundColor = '#FFFFFF' } = StyleSheet.flatten(props.style) ?? {};

  const shouldLoad = (request: { url: string }) => {
    const isPage = !!toWebAddress(request.url) || request.url.startsWith('about:');
    if (!isPage) onOtherLink?.(request.url);
    return isPage;
  };

  return (
    <SdkWebView
      bounces={props.isBouncing}
      // The SDK puts a box around the page, and it is that box which takes part in the layout.
      containerStyle={props.style}
      domStorageEnabled
      // No page needs the position, and each would get it as soon as the app has the right to it. The camera is
      // refused in the package itself, which has no setting for it (`scripts/mendPackages.mjs`).
      geolocationEnabled={false}
      javaScriptEnabled
      nestedScrollEnabled={props.isNestedScrollEnabled}
      onLoadProgress={({ nativeEvent }) =>
        onLoadProgress?.({ ...toState(nativeEvent), progress: nativeEvent.progress })
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={(state) => onStateChange?.(toState(state))}
      onShouldStartLoadWithRequest={shouldLoad}
      // What this list leaves out the SDK opens only in an app that it can see, and since Android 11 it sees none.
      originWhitelist={['*']}
      overScrollMode={props.isBouncing === false ? 'never' : 'always'}
      ref={view}
      renderError={renderFailure && (() => renderFailure(() => view.current?.reload()))}
      source={address ? { uri: address } : undefined}
      startInLoadingState={props.isLoadingShown}
      style={{ backgroundColor }}
    />
  );
}
