import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getServicePageUrl } from './getServicePageUrl';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { logZAVEventToTSP } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../reporting/ZeltoCommandCodeEnum';

/** Returns a function that opens the manufacturer's page for the active car. */
export function useOpenServicePage(): () => void {
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const { currentLocale: language } = useLocale();
  const { isLight } = useAppTheme();
  const phone = useAuth().userData?.ext.phone;
  const navigation = useAppNavigation();
  const showError = useErrorToast();

  return () => {
    if (!vin) return;
    void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.TrafficRenewalPress);
    try {
      navigation.navigate('WebViewModal', { url: getServicePageUrl({ vin, language, isLight, phone }) });
    } catch (failure) {
      // Encryption throws if the build has no valid key for the page.
      aLogger.error(failure);
      showError(getFailureText(failure));
    }
  };
}
