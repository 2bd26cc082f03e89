import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type * as SdkModule from 'react-native-webview';

import type { WebViewProps, WebViewState } from './types';
import { toWebAddress } from './webAddress';

// Loaded by the first web view, because importing it throws where its native module is missing, as in tests.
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
    // Not the SDK's own `postMessage`, because it dispatches the event on `document`, not on `window`.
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
      // The SDK wraps the page in a container, which needs the layout styles.
      containerStyle={props.style}
      domStorageEnabled
      // Geolocation is off: no page needs it, and otherwise every page gets it when the app has the
      // permission. For the camera there is no such setting, so `scripts/patchPackages.mjs` patches the
      // package.
      geolocationEnabled={false}
      javaScriptEnabled
      nestedScrollEnabled={props.isNestedScrollEnabled}
      onLoadProgress={({ nativeEvent }) =>
        onLoadProgress?.({ ...toState(nativeEvent), progress: nativeEvent.progress })
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={(state) => onStateChange?.(toState(state))}
      onShouldStartLoadWithRequest={shouldLoad}
      // Allow all links here: since Android 11 the SDK finds no apps for those that are not in the list.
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
