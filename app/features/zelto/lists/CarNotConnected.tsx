import { useLocale } from '@/services/locale/useLocale';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

/** In place of a list that cannot be read without an active car, and must not pass for an empty one. */
export function CarNotConnected() {
  const { unreachable } = useLocale().translations.telematics.remoteControl;
  const { unreachableVIN, initializeSDK } = useZeltoTelematicsInfo();
  const retry = unreachableVIN ? () => void initializeSDK(unreachableVIN) : undefined;
  return <LoadFailure text={unreachable} onRetry={retry} />;
}
