import { useMemo, useRef, useState } from 'react';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { storage } from '@/services/storage/storage';
import { getImageUri } from '@/services/utils/images';

import type { ImageFile } from './ResizableImage';

/** The source of a picture; with the user's access token for one that only its owner may see. */
export function useProtectedSource(file: ImageFile | null | undefined, isProtected: boolean) {
  const uri = getImageUri(file);
  // Read once for each picture: one that is shown already would be fetched again for every renewed token.
  const storedToken = useMemo(
    () => (isProtected && uri ? storage.getAccessToken() : undefined),
    [isProtected, uri],
  );
  const [renewed, setRenewed] = useState<{ uri?: string; token: string | null }>();
  const token = renewed && renewed.uri === uri ? renewed.token : storedToken;
  const authorization = isProtected && token ? `Bearer ${token}` : undefined;
  // A browser fetches a picture with headers anew for every new record.
  const source = useMemo(
    () => (uri ? { uri, ...(authorization && { headers: { Authorization: authorization } }) } : undefined),
    [authorization, uri],
  );

  const renewedFor = useRef<string>(undefined);
  /** The token may have run out or been replaced; a new one makes a new source, which is tried afresh. */
  const handleFailure = () => {
    // Once only: a picture that is gone would otherwise ask for token after token.
    if (!isProtected || renewedFor.current === uri) return;
    renewedFor.current = uri;
    void getAccessToken().then(
      (newToken) => setRenewed({ uri, token: newToken }),
      () => undefined,
    );
  };

  return { source, handleFailure };
}
