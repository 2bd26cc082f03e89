import { useRef, useState } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { showAlert } from '@/platform/alert';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { useZeltoTelematicsErrorCodeHandler } from '../connection/useZeltoTelematicsErrorCodeHandler';

const TOAST_ID = 'zelto-telematics-qr-scan';

/** From the codes in front of the camera to the sign-in on the car: one check and one question at a time. */
export function useQrLogin() {
  const { auth, common, telematics } = useLocale().translations;
  const texts = telematics.qrScan;
  const navigation = useAppNavigation();
  const { close, returnTo } = useSafeNavigation();
  const dispatch = useToastsDispatch();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const [isBusy, setIsBusy] = useState(false);
  const [refused] = useState(() => new Set<string>());
  // The camera repeats a code faster than a state would arrive.
  const isTaken = useRef(false);

  const tell = (type: ToastType, message: string) =>
    dispatch({ actionType: 'distinct-id-push', id: TOAST_ID, type, message, isAutoDismissible: true });
  const whileBusy = <Result>(work: Promise<Result>) => {
    setIsBusy(true);
    return work.finally(() => setIsBusy(false));
  };

  const findLoginCode = async (codes: string[]) => {
    const unknown = codes.filter((code) => code && !refused.has(code));
    if (unknown.length === 0) return undefined;
    const verdicts = await whileBusy(Promise.all(unknown.map((code) => ZAVTelematics.checkQRCode(code))));
    unknown.filter((_code, index) => !verdicts[index]).forEach((code) => refused.add(code));
    return unknown.find((_code, index) => verdicts[index]);
  };

  /** Tells whether the user is signed in. */
  const offerLogin = async (code: string) => {
    const buttons = [{ text: common.doCancel, style: 'cancel' as const }, { text: auth.login.login }];
    if ((await showAlert({ title: texts.alertTitle, message: texts.alertText, buttons })) !== 1) {
      await whileBusy(ZAVTelematics.cancelQRCodeLogin(code));
      return false;
    }
    await whileBusy(ZAVTelematics.confirmQRCodeLogin(code)).catch((failure: unknown) => {
      showFailure(failure, TOAST_ID);
      throw failure;
    });
    return true;
  };

  const handleCodes = async (codes: string[]) => {
    if (isTaken.current) return;
    isTaken.current = true;
    try {
      const code = await findLoginCode(codes);
      if (!code) tell(ToastType.Error, texts.wrongQr);
      else if (navigation.isFocused() && (await offerLogin(code))) {
        tell(ToastType.Success, texts.completed);
        if (navigation.canGoBack()) close();
        else returnTo('ZeltoTelematicsRemoteControl');
        // It stays taken: the code is still in sight while the screen slides away.
        return;
      }
    } catch (failure) {
      aLogger.debugError(failure);
    }
    isTaken.current = false;
  };

  return { isBusy, handleCodes };
}
