import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

type ScreenLoadFailureProps = { onRetry: () => void };

export function ScreenLoadFailure({ onRetry }: ScreenLoadFailureProps) {
  return (
    <FullScreenBackLayout withSafeAreaBottom testID="SCREEN_LOAD_FAILURE">
      <LoadFailure onRetry={onRetry} />
    </FullScreenBackLayout>
  );
}
