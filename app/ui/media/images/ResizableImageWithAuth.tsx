/*
 * Shows the caller's `source` or else one built from `file`, with the access token if asked, and
 * lets a failed load renew that token.
 */
import { ResizableImage, type ResizableImageProps } from './ResizableImage';
import { useProtectedSource } from './useProtectedSource';

export function ResizableImageWithAuth({
  withAuthorization = false,
  source,
  onError,
  ...imageProps
}: ResizableImageProps & { withAuthorization?: boolean }) {
  const own = useProtectedSource(imageProps.file, withAuthorization);
  return (
    <ResizableImage
      {...imageProps}
      source={source ?? own.source}
      onError={(event) => {
        own.handleFailure();
        onError?.(event);
      }}
    />
  );
}
