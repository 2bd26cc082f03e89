/*
 * Shows the personal dealer and lets the user confirm it or choose another one on the map. The
 * client record supplies the dealer's point id and the backend's list supplies the details;
 * getConfirmationState reduces both queries to one state, which selects the texts and buttons.
 * Choosing another dealer opens DealersMap with this route as the place to return to. Once that
 * pick is saved, the same `confirm` step runs as for the button.
 */
import { StyleSheet, View } from 'react-native';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useLSClientInfoQuery } from '@/features/cars/dealerSystem/queries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { useIsMounted } from '@/services/utils/useIsMounted';
import { showActionModalGlobal } from '@/ui/kit/actionModal/showActionModalGlobal';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { setDealerConfirmed } from '../dealerConfirmation';
import { getConfirmationState } from '../personalDealer/getConfirmationState';
import { usePickedDealerSaving } from '../personalDealer/usePickedDealerSaving';
import { chooseDealerBrand, findDealer, getDealerName } from '../points/externalDealers';
import { useExternalDealerPointsListQuery } from '../queries';

const { Primary, Secondary } = ButtonStyleVariantEnum;

/** Asks users of the dealer system once to confirm their personal dealer. */
export function DealerConfirmOnboarding() {
  const { common, dealerConfirmOnboarding: texts, myGarage } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { navigate } = useAppNavigation();
  const { close } = useSafeNavigation();
  const showSuccess = useSuccessToast();
  const isMounted = useIsMounted();

  const client = useLSClientInfoQuery();
  // Requested without a filter, because the brand of the personal dealer is not known before it is
  // found in this list.
  const dealers = useExternalDealerPointsListQuery();
  const pointId = client.data?.PersonalDealerPointId;
  const dealer = findDealer(dealers.data, pointId);
  // Assignment and listing are passed separately, because the client can have a point id that the
  // backend's list does not contain. `isListed` is also false while the list is still loading, so
  // it has to be read together with the two statuses.
  const state = getConfirmationState({
    client: useQueryState(client).status,
    dealers: useQueryState(dealers).status,
    isAssigned: !!pointId,
    isListed: !!dealer,
  });

  // Shared by the confirm button and by a successful save of another dealer. It sends no dealer
  // itself: the button accepts the one already assigned, and a picked one has been saved before
  // this runs.
  const confirm = () => {
    setDealerConfirmed();
    showSuccess(texts.savedToast);
    close();
  };
  // The route name must equal the `backPickerToScreen` that `openMap` passes, since the map
  // returns the picked dealer to the route named there.
  const isSaving = usePickedDealerSaving('DealerConfirmOnboarding', {
    onSuccess: confirm,
    // Saving can outlast the screen, and the error would then appear over an unrelated one, hence
    // the check. `confirm` does not run on failure, so the dealer is not marked as confirmed and
    // the user can try again.
    onFailure: () => {
      if (isMounted())
        void showActionModalGlobal({ variant: 'error', title: texts.changeError, buttonText: common.close });
    },
  });
  const openMap = () => navigate('DealersMap', { backPickerToScreen: 'DealerConfirmOnboarding' });
  // Refetches both queries, because the `loadError` state does not tell which of them failed.
  const retry = () => void Promise.all([client.refetch(), dealers.refetch()]);

  const question = [texts.title, texts.description];
  // Every state needs a pair of texts here, or the destructuring throws. Loading uses the same
  // question as `found`, so the text does not jump when the dealer turns up.
  const [title, description] = {
    loading: question,
    found: question,
    loadError: [texts.loadErrorTitle, texts.loadErrorDescription],
    notAssigned: [texts.notAssignedTitle, texts.notAssignedDescription],
  }[state];
  // Used for the single map button shown in every state but `found`. After a load error or without
  // an assigned dealer it stays enabled, so the user can go on by choosing a dealer even if the
  // retry does not help.
  const isBusy = isSaving || state === 'loading';

  return (
    <FullScreenBackLayout
      useScrollView
      contentContainerStyle={paddingBottomHorizontal}
      testID="DEALER_CONFIRMATION"
    >
      <View style={[sharedLayoutStyles.flexGrow, sharedLayoutStyles.gap12, sharedLayoutStyles.mv16]}>
        <Typography size={24} fontWeight={600} textAlign="center" accessibilityRole="header">
          {title}
        </Typography>
        <Typography size={14} colorVariant="SecondaryText" textAlign="center">
          {description}
        </Typography>
        {dealer && (
          <>
            <DealerCard dealer={dealer} />
            <Typography size={14} textAlign="center">
              {texts.changeLaterHint}
            </Typography>
          </>
        )}
      </View>
      <View style={sharedLayoutStyles.gap12}>
        {state === 'loadError' && (
          <ButtonWithText text={common.tryAgain} disabled={isSaving} onPress={retry} />
        )}
        {state === 'found' ? (
          <>
            <ButtonWithText
              text={myGarage.chooseAnotherDealer}
              styleVariant={Secondary}
              disabled={isSaving}
              onPress={openMap}
            />
            <ButtonWithText
              text={common.confirm}
              disabled={isSaving}
              isLoading={isSaving}
              onPress={confirm}
            />
          </>
        ) : (
          <ButtonWithText
            text={texts.chooseDealer}
            styleVariant={state === 'loadError' ? Secondary : Primary}
            disabled={isBusy}
            isLoading={isBusy}
            onPress={openMap}
          />
        )}
      </View>
    </FullScreenBackLayout>
  );
}

/**
 * Opens the details for reading: `hideActions` removes the action buttons there, and without
 * `isPicker` there is no pick button either, so the decision is made on the onboarding screen.
 */
function DealerCard({ dealer }: { dealer: ExternalDealerResponse }) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const { navigate } = useAppNavigation();
  // Passed on to the details screen, where it takes priority over the brand in the user data when
  // promotions are requested.
  const selectedBrand = chooseDealerBrand(dealer, useAuth().userData?.brand);

  return (
    <View style={[styles.card, altBackground]}>
      <Typography size={18} fontWeight={600}>
        {getDealerName(dealer)}
      </Typography>
      {!!dealer.address && <Typography size={14}>{dealer.address}</Typography>}
      <ButtonWithText
        text={common.details}
        styleVariant={Secondary}
        style={sharedLayoutStyles.mt12}
        onPress={() =>
          navigate('DealerDetails', { type: 'infotech', dealer, selectedBrand, hideActions: true })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 20, marginBottom: 4, padding: 20, borderRadius: 20 },
});
