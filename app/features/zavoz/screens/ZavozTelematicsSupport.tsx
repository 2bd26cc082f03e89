/*
 * Sends a support request about one car in up to three stages: choice of the car, loading of its
 * profile, then the form. `renderContent` picks the stage from the VIN and the state of the
 * profile query. Submitting combines the form values with the unit id from that query. Success and
 * failure are both reported through one local modal, rendered at the end of the screen.
 */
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

/** Asks for the car first if the route has no VIN. */
export function ZavozTelematicsSupport() {
  const { common, request, telematics } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { vin: givenVin, subjectType, isFromZavoz } = useRouteParams('ZavozTelematicsSupport') ?? {};
  const { close } = useSafeNavigation();
  const { isVisible, options, showModal } = useLocalActionCallback();
  const showFailure = useErrorModal(showModal);

  const [chosenVin, setChosenVin] = useState('');
  // The VIN of the route has priority, and the chosen one counts only without it. Setting it
  // re-renders the screen, which enables the profile query below.
  const vin = givenVin || chosenVin;
  const unit = useTelematicsProfileQuery(vin, { enabled: !!vin });
  const { retry } = useQueryState(unit);

  // The id is read from the query result of the current render. It is undefined if the profile
  // failed to load, since the form is shown in that case too.
  const { send, isSending } = useSend((values: SupportForm) => sendSupportRequest(unit.data?.id, values), {
    // Closing the screen is tied to closing the modal. Called directly here, `close` would remove
    // the screen together with the modal before the user could read it.
    onSuccess: () =>
      void showModal({
        variant: 'success',
        title: request.success.title,
        buttonText: common.close,
        onClose: close,
      }),
    onFailure: () => {
      // The request needs the unit id. If the unit could not be loaded, refetch it for the next attempt.
      retry();
      showFailure(request.error.title, request.error.text);
    },
  });

  const renderContent = () => {
    // Must come first: without a VIN the query is disabled and does not count as loading, so the
    // next check would let the form appear with no car chosen.
    if (!vin) return <UnitChoice onChoose={setChosenVin} />;
    // Only for the first load: a refetch must not unmount the form and lose the input.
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
