import { useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useLocalActionCallback } from '@/ui/kit/actionModal/useLocalActionCallback';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useSend } from '@/ui/kit/requests/useSend';

import { useTelematicsProfileQuery } from '../queries';
import { sendSupportRequest, type SupportForm } from '../support/sendSupportRequest';
import { SupportFields } from '../support/SupportFields';
import { UnitChoice } from '../support/UnitChoice';

/** A question to the support of the units, about one of the user's. */
export function ZavozTelematicsSupport() {
  const { common, request, telematics } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { vin: givenVin, subjectType, isFromZavoz } = useRouteParams('ZavozTelematicsSupport') ?? {};
  const { close } = useSafeNavigation();
  const { isVisible, options, showModal } = useLocalActionCallback();
  const showFailure = useErrorModal(showModal);

  const [chosenVin, setChosenVin] = useState('');
  const vin = givenVin || chosenVin;
  const unit = useTelematicsProfileQuery(vin, { enabled: !!vin });
  const { retry } = useQueryState(unit);

  const { send, isSending } = useSend((values: SupportForm) => sendSupportRequest(unit.data?.id, values), {
    onSuccess: () =>
      void showModal({
        variant: 'success',
        title: request.success.title,
        buttonText: common.close,
        onClose: close,
      }),
    onFailure: () => {
      // Without its unit the request could never be sent, however often it is tried.
      retry();
      showFailure(request.error.title, request.error.text);
    },
  });

  const renderContent = () => {
    if (!vin) return <UnitChoice onChoose={setChosenVin} />;
    // Only the first time: a later read must not take away what has been typed.
    if (unit.isLoading && !unit.isFetched) return listStateLoader;
    return <SupportFields topic={subjectType} isSending={isSending} onSubmit={send} />;
  };

  return (
    <FullScreenBackLayout
      testID="ZAVOZ_SUPPORT"
      title={telematics.support.title}
      colorVariant={isFromZavoz ? 'secondary50BG' : undefined}
    >
      <ScrollViewContainer
        isFlex
        isModal
        contentContainerStyle={[paddingBottom, vin ? sharedLayoutStyles.gap8 : sharedLayoutStyles.gap16]}
      >
        {renderContent()}
      </ScrollViewContainer>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </FullScreenBackLayout>
  );
}
