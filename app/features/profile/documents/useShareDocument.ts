import type { UserDocumentResponse } from '@/api/users/documentRecords';
import { shareFiles } from '@/platform/share';
import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { API_URL } from '@/services/config/environment';
import { userDocumentLabel } from '@/services/constants/userDocumentLabel';
import { useLocale } from '@/services/locale/useLocale';
import { urlToLocalPath } from '@/services/utils/urlToLocalPath';
import { useSend } from '@/ui/kit/requests/useSend';

import { getStoredPictureUrl } from '../getStoredPictureUrl';

/** Downloads all photos of a document and opens the share sheet. */
export function useShareDocument() {
  const { errorBoundary } = useLocale().translations;

  const share = async ({ name, type, images }: UserDocumentResponse) => {
    // Renews the token if it has expired while the sheet was open.
    const token = await getAccessToken();
    if (!token) return;
    if (!images?.length) throw new Error('The document has no photos');
    const files = await Promise.all(
      images.map((photo) =>
        urlToLocalPath({ token, url: getStoredPictureUrl(photo) ?? `${API_URL}/images` }),
      ),
    );
    await shareFiles(files, `${name}, ${userDocumentLabel[type]}`);
  };

  return useSend(share, { failureText: errorBoundary.title });
}
