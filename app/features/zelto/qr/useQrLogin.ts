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

/** Handles the scanned codes: checks them, asks the user, and signs in on the car's screen. One at a time. */
export function useQrLogin() {
  const { auth, common, telematics } = useLocale().translations;
  const texts = telematics.qrScan;
  const navigation = useAppNavigation();
  const { close, returnTo } = useSafeNavigation();
  const dispatch = useToastsDispatch();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const [isBusy, setIsBusy] = useState(false);
  const [rejectedCodes] = useState(() => new Set<string>());
  // A ref, not a state: the camera reports a code again before the next render.
  const isProcessing = useRef(false);

  const showToast = (type: ToastType, message: string) =>
    dispatch({ actionType: 'distinct-id-push', id: TOAST_ID, type, message, isAutoDismissible: true });
  const whileBusy = <Result>(work: Promise<Result>) => {
    setIsBusy(true);
    return work.finally(() => setIsBusy(false));
  };

  const findLoginCode = async (codes: string[]) => {
    const unknown = codes.filter((code) => code && !rejectedCodes.has(code));
    if (unknown.length === 0) return undefined;
    const results = await whileBusy(Promise.all(unknown.map((code) => ZAVTelematics.checkQRCode(code))));
    unknown.filter((_code, index) => !results[index]).forEach((code) => rejectedCodes.add(code));
    return unknown.find((_code, index) => results[index]);
  };

  /** Resolves with whether the user has confirmed the sign-in. */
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
    if (isProcessing.current) return;
    isProcessing.current = true;
    try {
      const code = await findLoginCode(codes);
      if (!code) showToast(ToastType.Error, texts.wrongQr);
      else if (navigation.isFocused() && (await offerLogin(code))) {
        showToast(ToastType.Success, texts.completed);
        if (navigation.canGoBack()) close();
        else returnTo('ZeltoTelematicsRemoteControl');
        // Keep ignoring codes: the camera still sees this one while the screen closes.
        return;
      }
    } catch (failure) {
      aLogger.debugError(failure);
    }
    isProcessing.current = false;
  };

  return { isBusy, handleCodes };
}
