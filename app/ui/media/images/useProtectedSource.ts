import { useMemo, useRef, useState } from 'react';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { storage } from '@/services/storage/storage';
import { getImageUri } from '@/services/utils/images';

import type { ImageFile } from './ResizableImage';

/** The source of a picture; includes the user's access token if only the user may see it. */
export function useProtectedSource(file: ImageFile | null | undefined, isProtected: boolean) {
  const uri = getImageUri(file);
  // Read once per picture: otherwise each new token would reload pictures that are shown already.
  const storedToken = useMemo(
    () => (isProtected && uri ? storage.getAccessToken() : undefined),
    [isProtected, uri],
  );
  const [renewed, setRenewed] = useState<{ uri?: string; token: string | null }>();
  const token = renewed && renewed.uri === uri ? renewed.token : storedToken;
  const authorization = isProtected && token ? `Bearer ${token}` : undefined;
  // Memoized, because the browser reloads a picture with headers whenever the source object changes.
  const source = useMemo(
    () => (uri ? { uri, ...(authorization && { headers: { Authorization: authorization } }) } : undefined),
    [authorization, uri],
  );

  const renewedFor = useRef<string>(undefined);
  /** The token may have expired. With a new one the source changes and the picture is requested again. */
  const handleFailure = () => {
    // Only once per picture: otherwise a deleted picture would request tokens forever.
    if (!isProtected || renewedFor.current === uri) return;
    renewedFor.current = uri;
    void getAccessToken().then(
      (newToken) => setRenewed({ uri, token: newToken }),
      () => undefined,
    );
  };

  return { source, handleFailure };
}
