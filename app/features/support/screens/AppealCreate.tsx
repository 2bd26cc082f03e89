/*
 * Form for a new appeal to a dealer. The user picks a car, a subject, a dealer and writes a
 * comment; each render derives one `appeal` object from these, or undefined while something is
 * missing. That object enables the button and is what `send` passes to createAppeal, which reports
 * the event and prepares the request. A response with UserInfo closes the screen and shows a
 * success modal, and any other outcome leaves the form open with its input.
 */
import { useState } from 'react';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useExternalDealerPointsListQuery } from '@/features/dealers/queries';
import { CarLinkOffer } from '@/features/garage/tab/brands/CarLinkOffer';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GarageApi } from '@/services/backend/registry/garage';
import { useLocale } from '@/services/locale/useLocale';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { CommentField } from '@/ui/kit/forms/CommentField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getAppealsListQueryKey, useFeedbackDataQuery } from '../appeals/queries';
import { PickField } from '../contact/PickField';
import { nestFeedbackSet, useSubject } from '../contact/subjects';
import { useCarChoice } from '../contact/useCarChoice';

/** The dealer system's id for appeals from the app. */
const FIRST_CONTACT_TYPE = 4;

/**
 * A complete set of answers. Only the car id and the reason may be undefined. `brand` goes to
 * analytics and is not part of the request.
 */
interface NewAppeal {
  carId: number | undefined;
  directionId: number;
  typeId: number;
  reasonId: number | undefined;
  dealerPointId: number;
  comment: string;
  brand: BrandConfigEnum;
}

/**
 * Takes `typeId` out of the rest because the event reports it as `feedbackTypeId`, and leaves the
 * dealer point out of the event. The event is not awaited, so it cannot delay the request. In the
 * request, a car or reason id of 0 is sent as undefined. The comment goes out as a JSON string:
 * the text say "hi" becomes "say \"hi\"", quotes included, and line breaks are escaped.
 */
function createAppeal({ dealerPointId, typeId, ...appeal }: NewAppeal) {
  void trackAnalyticsEvent(AnalyticsSupportEnum.AppealsCreate, { ...appeal, feedbackTypeId: typeId });
  return makeOnce(async () =>
    readRecord(
      await GarageApi.v1MasterMessageNewMessagePost(
        appeal.carId || undefined,
        appeal.directionId,
        typeId,
        appeal.reasonId || undefined,
        FIRST_CONTACT_TYPE,
        dealerPointId,
        JSON.stringify(appeal.comment),
      ),
    ),
  );
}

export function AppealCreate() {
  const { about, appeals, askQuestion, carService, common, community } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const showFailure = useErrorModal();
  const { showActionModal } = useActionCallback();

  const cars = useCarChoice();
  // Until a car is picked there may be no brand, and the dealer input needs one.
  const brand = cars.brand ?? BrandConfigEnum.Arvel;
  const dictionaries = useFeedbackDataQuery();
  const dealers = useExternalDealerPointsListQuery();

  const subject = useSubject(nestFeedbackSet(dictionaries.data));
  // Has three states: undefined while nothing has been chosen, null for an empty choice, which
  // shows the required-field error, and a dealer.
  const [dealer, setDealer] = useState<ExternalDealerResponse | null>();
  const [comment, setComment] = useState('');
  // Holds back the comment error until the user leaves the field, so an untouched form shows no
  // error there.
  const [isCommentLeft, setIsCommentLeft] = useState(false);

  // The key holds only the car and the text, for example `appeal 7 Brakes squeak`. Changing just
  // the subject or the dealer gives the same key, while editing the comment gives a new one.
  const { send, isSending } = useSend(createAppeal, {
    once: { getKey: ({ carId, comment: text }) => `appeal ${carId} ${text}` },
    refreshes: [getAppealsListQueryKey()],
    onSuccess: (response) => {
      // A request can succeed and still carry a refusal. Without UserInfo it is treated as a
      // failure, and the user sees ErrorInfo and can correct the form.
      if (!response.UserInfo) return showFailure(appeals.failedCreate, response.ErrorInfo);
      close();
      // `close`, not `returnTo` the list of appeals: the user may have come from another screen.
      void showActionModal({ variant: 'success', title: response.UserInfo, buttonText: common.close });
    },
    onFailure: () => showFailure(),
  });

  const car = cars.car.picked;
  const hasComment = comment.trim() !== '';
  // Every required part is tested here, so an incomplete appeal cannot reach `send`. A dealer code
  // is text: "0042" becomes 42. A comment of spaces alone counts as missing, but a valid one is
  // sent untrimmed.
  const appeal =
    car && subject.ids && dealer?.code && hasComment
      ? { carId: car.carId, ...subject.ids, dealerPointId: Number(dealer.code), comment, brand }
      : undefined;
  const requiredText = carService.pleaseFillInRequestReason;

  // The dealer input stays disabled until a car is picked, and the offer to link a car appears
  // only while the car list has no options.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      title={appeals.createAppeal}
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.pt8, sharedLayoutStyles.gap12]}
    >
      <Typography size={14} colorVariant="SecondaryText" style={sharedLayoutStyles.mb8}>
        {appeals.channelDescription}
      </Typography>
      <QueryView isCompact query={dictionaries} needs={[dealers]} loading={null} />
      {cars.car.options.length === 0 && <CarLinkOffer query={cars.query} />}
      <PickField label={askQuestion.model} choice={cars.car} />
      <PickField label={askQuestion.direction} choice={subject.direction} requiredText={requiredText} />
      <PickField label={askQuestion.type} choice={subject.type} requiredText={requiredText} />
      <PickField label={askQuestion.reason} choice={subject.reason} requiredText={requiredText} />
      <ChooseDealerInput
        dealers={dealers.data}
        brand={brand}
        value={dealer}
        isDisabled={!car}
        error={dealer === null ? about.thisFieldRequired : undefined}
        onChange={setDealer}
      />
      <CommentField
        testID="COMMENT_FIELD"
        accessibilityLabel={community.yourComment}
        placeholder={community.yourComment}
        value={comment}
        error={isCommentLeft && !hasComment ? requiredText : undefined}
        onChange={setComment}
        onBlur={() => setIsCommentLeft(true)}
      />
      <Spacer />
      <ButtonWithText
        testID="CREATE_APPEAL_BUTTON"
        text={appeals.createAppeal}
        isLoading={isSending}
        disabled={!appeal || isSending}
        onPress={() => appeal && void send(appeal)}
      />
    </FullScreenBackLayout>
  );
}
