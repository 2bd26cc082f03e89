import { useLocale } from '@/services/locale/useLocale';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

/** Shown instead of an empty list when there is no active car to read it from. */
export function CarNotConnected() {
  const { unreachable } = useLocale().translations.telematics.remoteControl;
  const { unreachableVIN, initializeSDK } = useZeltoTelematicsInfo();
  const retry = unreachableVIN ? () => void initializeSDK(unreachableVIN) : undefined;
  return <LoadFailure text={unreachable} onRetry={retry} />;
}
