import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewState {
  url: string;
  title: string;
  isLoading: boolean;
  canGoBack: boolean;
}

export interface WebViewProgress extends WebViewState {
  /** From 0 to 1. */
  progress: number;
}

export interface WebViewHandle {
  /** Goes back in the history of the web view. Does nothing on the first page. */
  goBack(): void;
  /** The page receives it as a "message" event of its `window`. */
  postMessage(text: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Only http and https. For other URLs the view stays empty. */
  url: string;
  style?: StyleProp<ViewStyle>;
  isLoadingShown?: boolean;
  isNestedScrollEnabled?: boolean;
  isBouncing?: boolean;
  /**
   * Called when the page or its state changes. In the browser, the URL of a cross-origin page is known only
   * if the page posts `{ "location": "…" }` to its parent window.
   */
  onStateChange?: (state: WebViewState) => void;
  onLoadProgress?: (progress: WebViewProgress) => void;
  /**
   * Messages from the page, sent with `window.ReactNativeWebView.postMessage` on the phone and
   * `window.parent.postMessage` in the browser.
   */
  onMessage?: (text: string) => void;
  /** Called for links to other apps, like "tel:". The web view never opens them, but a browser does. */
  onOtherLink?: (address: string) => void;
  /** Shown if the page could not be loaded. In the browser only if the device is offline. */
  renderFailure?: (retry: () => void) => ReactElement;
}
