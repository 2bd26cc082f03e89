import type { WebViewProps } from '@/platform/webView/types';

export type UiRouteParams = {
  WebViewPDF: { link: string; title?: string };
  Soon: undefined;
  NoInternet:
    | {
        title?: string;
        /** What the user wanted, for when the network is back. */
        goOn?: () => void;
      }
    | undefined;
  WebView: {
    url: string;
    /** The page itself must lead the user on. */
    restrictGoBack?: boolean;
    /** Going back first goes back inside the page. */
    useWebViewNavigation?: boolean;
    webViewProps?: Partial<WebViewProps>;
  };
  WebViewModal: { url: string; title?: string };
};
