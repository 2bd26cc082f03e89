import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { WebViewProps } from './types';
import { toWebAddress } from './webAddress';

/** The URL that a page reports in a message, if its origin matches the sender's. */
function readLocation({ data, origin }: MessageEvent): string | undefined {
  const address: unknown = typeof data === 'object' && data !== null ? data.location : undefined;
  if (typeof address !== 'string' || !toWebAddress(address)) return undefined;
  return new URL(address).origin === origin ? address : undefined;
}

export function WebView({ ref, url, style, isLoadingShown, renderFailure, ...callbacks }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const address = toWebAddress(url);

  useImperativeHandle(ref, () => ({
    // Not possible: a page cannot navigate in the history of an iframe alone.
    goBack: () => {},
    postMessage: (text) => {
      if (address) frame.current?.contentWindow?.postMessage(text, new URL(address).origin);
    },
  }));

  const report = (location: string) => {
    const state = { url: location, title: '', isLoading: false, canGoBack: false };
    callbacks.onStateChange?.(state);
    callbacks.onLoadProgress?.({ ...state, progress: 1 });
  };

  const listen = useRef((_event: MessageEvent) => {});
  useEffect(() => {
    listen.current = (event) => {
      if (event.source !== frame.current?.contentWindow) return;
      const location = readLocation(event);
      if (location) report(location);
      else if (typeof event.data === 'string') callbacks.onMessage?.(event.data);
    };
  });
  useEffect(() => {
    const handle = (event: MessageEvent) => listen.current(event);
    window.addEventListener('message', handle);
    return () => window.removeEventListener('message', handle);
  }, []);

  const handleLoad = () => {
    setIsLoading(false);
    // An iframe reports no errors: it loads the browser's error page. Only a lost network can be detected.
    if (renderFailure && !navigator.onLine) return setHasFailed(true);
    try {
      report(frame.current?.contentWindow?.location.href ?? '');
    } catch {
      // The browser hides the current URL of a cross-origin page. Only the first URL is known.
      if (isLoading && address) report(address);
    }
  };

  const retry = () => {
    setHasFailed(false);
    setIsLoading(true);
  };

  return (
    <View aria-busy={isLoading && !!address} style={[styles.box, style]}>
      {hasFailed && renderFailure?.(retry)}
      {address && !hasFailed ? (
        <iframe
          allow="payment; fullscreen"
          onLoad={handleLoad}
          ref={frame}
          // Allows everything that pages need, except replacing the whole app.
          sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
          src={address}
          style={{ border: 0, height: '100%', width: '100%' }}
          title={new URL(address).host}
        />
      ) : null}
      {isLoadingShown && isLoading && address ? (
        <ActivityIndicator aria-hidden style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, overflow: 'hidden' } });
