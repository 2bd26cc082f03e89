import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsAuthEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import { UXTapZone } from '@/services/constants/layout';
import { isHttpClientError } from '@/services/errors/apiErrorBody';
import { extractErrorMessage } from '@/services/errors/extractErrorMessage';
import { extractIdpError } from '@/services/errors/extractIdpError';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { confirmDeletion } from '@/ui/kit/overlays/confirmDeletion';
import { useSend } from '@/ui/kit/requests/useSend';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

const ALREADY_DELETED = 204;

interface DeleteAccountButtonProps {
  /** Asks for the PIN, as someone else may be holding the unlocked phone. */
  askOwner: () => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
}

export function DeleteAccountButton({ askOwner, style }: DeleteAccountButtonProps) {
  const { profile, errorBoundary } = useLocale().translations;
  const texts = profile.deleteAccount;
  const navigation = useAppNavigation();
  const dispatchToast = useToastsDispatch();

  const { send, isSending } = useSend(() => makeOnce(() => IDPClientApi.deleteAccount()), {
    onSuccess: ({ status }) => {
      void trackAnalyticsEvent(AnalyticsAuthEnum.DeleteAccount);
      dispatchToast({
        actionType: 'push',
        type: ToastType.Success,
        message: status === ALREADY_DELETED ? texts.alreadyDeleted : texts.success,
        isAutoDismissible: true,
        outlivesSignOut: true,
      });
      // Sign out also if the user has left the editor: the account no longer exists.
      if (navigation.isFocused()) navigation.replace('Logout');
      else navigateTo('Logout');
    },
    failureText: (failure) =>
      isHttpClientError(failure)
        ? `${texts.error}: ${extractIdpError(failure.response?.data) || getFailureText(failure)}`
        : `${errorBoundary.title}: ${extractErrorMessage(failure)}`,
  });

  const confirmAndSend = async () => {
    if ((await confirmDeletion(texts.button, texts.text)) && (await askOwner())) await send();
  };

  return (
    <View style={[styles.place, style]}>
      {isSending ? (
        <ActivityIndicator size={15} colorVariant="red300" />
      ) : (
        <StyledTouchableOpacity hitSlop={UXTapZone} onPress={() => void confirmAndSend()}>
          <Typography size={12} colorVariant="red300">
            {texts.button}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { minHeight: 20, justifyContent: 'center' } });
