import { useNavigateWithNetworkGuard } from '@/navigation/networkGuard';
import { useLocale } from '@/services/locale/useLocale';

import { getPublicationByIdQueryKey } from '../queries';

/** Opens a piece of news from a carousel; without a network only one that was opened before. */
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
