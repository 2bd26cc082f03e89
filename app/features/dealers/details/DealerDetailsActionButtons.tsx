import { View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

export function DealerDetailsActionButtons({ dealerId }: { dealerId: number | undefined }) {
  const { modals, orderCall, scheduleTestDrive, service } = useLocale().translations;
  const { navigate } = useAppNavigation();
  const { close } = useSafeNavigation();
  const { isAuth } = useAuth();
  const { showActionModal } = useActionCallback();

  const withDealer = (event: string, open: (params: { dealerPointId: number }) => void) => () => {
    if (!dealerId) return;
    void trackAnalyticsEvent(event);
    open({ dealerPointId: dealerId });
  };
  const askForCall = withDealer('press_DealerDetailsOrderCall', (params) => navigate('OrderCall', params));
  const bookTestDrive = withDealer('press_DealerDetailsScheduleTD', (params) =>
    navigate('ScheduleTestdrive', params),
  );
  const bookService = withDealer('press_DealerDetailsScheduleService', (additionalParams) =>
    navigate('CarPicker', { nextScreen: 'ScheduleService', title: service.book, additionalParams }),
  );
  const askToSignIn = () => {
    const { text, submitText, cancelText } = modals.service.authRequest;
    close();
    void showActionModal({
      title: text,
      buttonText: submitText,
      cancelText,
      onClose: () => navigateTo('LoginByPhone'),
    });
  };

  return (
    <View style={[sharedLayoutStyles.gap12, sharedLayoutStyles.mt12]}>
      <ButtonWithText text={orderCall.order} onPress={askForCall} />
      <ButtonWithText
        text={scheduleTestDrive.book}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        onPress={bookTestDrive}
      />
      <ButtonWithText
        text={service.book}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        onPress={isAuth ? bookService : askToSignIn}
      />
    </View>
  );
}
