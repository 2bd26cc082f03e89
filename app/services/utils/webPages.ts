import { buildConfig } from '@/services/config/buildConfig';

/**
 * The URL of an online viewer with this PDF document. The viewer expects the URL unencoded, except for
 * characters that would end the parameter.
 */
export const getPdfLink = (url: string): string =>
  `${buildConfig.REACT_DOCUMENT_VIEWER_URL}/gview?embedded=true&url=${url.replace(/[&#+]/g, encodeURIComponent)}`;

interface LoadProgressEvent {
  nativeEvent: { progress: number };
}

/**
 * Android: a redirect inside a web view may not report a navigation event. This handler uses the load
 * progress instead, and reports every page that has finished loading.
 */
export const getWebViewRedirectAndroidFix =
  <Event extends LoadProgressEvent>(
    onNavigate: (navigation: Event['nativeEvent'] & { navigationType: 'other' }) => unknown,
  ) =>
  async ({ nativeEvent }: Event): Promise<void> => {
    if (nativeEvent.progress === 1) await onNavigate({ ...nativeEvent, navigationType: 'other' });
  };
