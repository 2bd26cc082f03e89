import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

/** Of a drawing; without one, the screen's code could not be had. */
type ScreenLoadFailureProps = { failure?: unknown; onRetry: () => void };

export function ScreenLoadFailure(trouble: ScreenLoadFailureProps) {
  return (
    <FullScreenBackLayout withSafeAreaBottom testID="SCREEN_LOAD_FAILURE">
      <LoadFailure {...trouble} />
    </FullScreenBackLayout>
  );
}
