import type { WebViewProps } from '@/platform/webView/types';

export type UiRouteParams = {
  WebViewPDF: { link: string; title?: string };
  Soon: undefined;
  NoInternet:
    | {
        title?: string;
        /** The action to run when the device is online again. */
        goOn?: () => void;
      }
    | undefined;
  WebView: {
    url: string;
    /** Disables the back button: only the page can lead the user on. */
    restrictGoBack?: boolean;
    /** The back button first goes back inside the page. */
    useWebViewNavigation?: boolean;
    webViewProps?: Partial<WebViewProps>;
  };
  WebViewModal: { url: string; title?: string };
};
