import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

/** `failure` is a render error. It is undefined when the screen's code could not be loaded. */
type ScreenLoadFailureProps = { failure?: unknown; onRetry: () => void };

export function ScreenLoadFailure(trouble: ScreenLoadFailureProps) {
  return (
    <FullScreenBackLayout withSafeAreaBottom testID="SCREEN_LOAD_FAILURE">
      <LoadFailure {...trouble} />
    </FullScreenBackLayout>
  );
}
