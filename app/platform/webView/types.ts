import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewState {
  /** The page's present address. */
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
  /** One page back inside the view; does nothing when there is none. */
  goBack(): void;
  /** Reaches the page as a "message" event of its window. */
  postMessage(text: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** http and https only: the view stays empty for any other address. */
  url: string;
  style?: StyleProp<ViewStyle>;
  isLoadingShown?: boolean;
  isNestedScrollEnabled?: boolean;
  isBouncing?: boolean;
  /**
   * The page or its state has changed. The browser learns the address of a page of another origin only when
   * that page posts `{ "location": "…" }` to its parent window.
   */
  onStateChange?: (state: WebViewState) => void;
  onLoadProgress?: (progress: WebViewProgress) => void;
  /**
   * Texts from the page: posted with `window.ReactNativeWebView.postMessage` on the phone and with
   * `window.parent.postMessage` in the browser.
   */
  onMessage?: (text: string) => void;
  /** A link that is no web page (a bank's app, a telephone number), which the view never follows. A browser opens those itself. */
  onOtherLink?: (address: string) => void;
  /** Lies over a page that could not be loaded. In a browser only when the network is lost. */
  renderFailure?: (retry: () => void) => ReactElement;
}
