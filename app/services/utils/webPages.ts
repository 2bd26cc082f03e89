import { buildConfig } from '@/services/config/buildConfig';

/**
 * The page of the online viewer that shows this PDF document. The viewer takes the address as it is;
 * only the signs that would end the parameter are encoded.
 */
export const getPdfLink = (url: string): string =>
  `${buildConfig.REACT_DOCUMENT_VIEWER_URL}/gview?embedded=true&url=${url.replace(/[&#+]/g, encodeURIComponent)}`;

interface LoadProgressEvent {
  nativeEvent: { progress: number };
}

/**
 * On Android a redirect inside a web view may raise no navigation event. This handler for the load
 * progress reports every page that has finished loading in its place.
 */
export const getWebViewRedirectAndroidFix =
  <Event extends LoadProgressEvent>(
    onNavigate: (navigation: Event['nativeEvent'] & { navigationType: 'other' }) => unknown,
  ) =>
  async ({ nativeEvent }: Event): Promise<void> => {
    if (nativeEvent.progress === 1) await onNavigate({ ...nativeEvent, navigationType: 'other' });
  };
