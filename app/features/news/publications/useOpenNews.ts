import { useNavigateWithNetworkGuard } from '@/navigation/networkGuard';
import { useLocale } from '@/services/locale/useLocale';

import { getPublicationByIdQueryKey } from '../queries';

/** Opens a news item. Offline, only if it is in the cache. */
export function useOpenNews() {
  const { translations } = useLocale();
  const navigate = useNavigateWithNetworkGuard();

  return (id: string) =>
    navigate({
      name: 'PublicationDetails',
      pageOptions: { id, title: translations.news.news },
      queryKeys: getPublicationByIdQueryKey(id),
    });
}
