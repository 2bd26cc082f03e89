import { useQuery, queryOptions } from '@tanstack/react-query';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { DocumentsApi } from '@/services/backend/registry/content';
import { API_URL } from '@/services/config/environment';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { readRecord } from '@/services/query/responses';
import { useQueryState } from '@/services/query/useQueryState';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

export const getDocumentBySlugQueryOptions = (slug: string) =>
  queryOptions({
    queryKey: [`documents/${slug}`, slug],
    queryFn: async () => readRecord(await DocumentsApi.documentControllerFindBySlug(slug)),
  });

/** Loads the document with the full terms of a programme. */
export function useTerms(slug: string) {
  const { translations } = useLocale();
  const navigation = useAppNavigation();
  const showError = useErrorToast();
  const document = useQuery(getDocumentBySlugQueryOptions(slug));
  const { status, failure } = useQueryState(document);

  const open = () => {
    const path = document.data?.file?.url;
    if (path) {
      const title = translations.carService.roadsideAssistance;
      navigation.navigate('WebViewPDF', { link: `${API_URL}/files${path}`, title });
      return;
    }
    const { title } = translations.errorBoundary;
    showError(status === 'ready' ? title : getFailureText(failure, title));
    void document.refetch({ cancelRefetch: false });
  };

  return { open, isLoading: status === 'loading' };
}
