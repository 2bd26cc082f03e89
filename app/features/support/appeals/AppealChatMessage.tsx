import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { AppealHistoryResponseAnswerEnum as Answer } from '@/api/users/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { CommentField } from '@/ui/kit/forms/CommentField';

import { Bubble } from './Bubble';
import { type DisplayedHistoryPoint, isRatingWindowOpen } from './conversation';
import { useRateAppeal } from './useRateAppeal';

const { Primary, Secondary } = ButtonStyleVariantEnum;

function useAnswers() {
  const { appeals } = useLocale().translations;
  return [
    { value: Answer.ContactedNotOk, label: appeals.contactedNotOk },
    { value: Answer.NotContacted, label: appeals.notContacted },
    { value: Answer.ContactedOk, label: appeals.contatedOk },
  ];
}

/** A request for a rating, with the user's answer or, until there is one, the rating form. */
export function AppealChatMessage({ canRate, ...point }: DisplayedHistoryPoint & { canRate: boolean }) {
  const { appeals } = useLocale().translations;
  const answers = useAnswers();
  return (
    <>
      <DayTitle text={point.titleMessageDate} />
      <Bubble text={appeals.giveRating} />
      {point.answer ? (
        <>
          <DayTitle text={point.titleAnswerDate} />
          <Bubble isOwn text={answers.find(({ value }) => value === point.answer)?.label} />
        </>
      ) : (
        isRatingWindowOpen(point, canRate) && <RatingForm point={point} />
      )}
    </>
  );
}

function DayTitle({ text }: { text: string }) {
  if (!text) return null;
  return (
    <Typography size={14} textAlign="center" colorVariant="SecondaryText">
      {text}
    </Typography>
  );
}

function RatingForm({ point }: { point: AppealHistoryResponse }) {
  const { appeals, community } = useLocale().translations;
  const answers = useAnswers();
  const [answer, setAnswer] = useState<Answer>();
  const [comment, setComment] = useState('');
  const { send, isSending } = useRateAppeal(point);

  return (
    <Bubble>
      <RadioGroup options={answers} value={answer} onChange={setAnswer} />
      {answer && (
        <CommentField
          accessibilityLabel={community.yourComment}
          placeholder={community.yourComment}
          value={comment}
          onChange={setComment}
        />
      )}
      <ButtonWithText
        text={appeals.rate}
        // Not `Primary` while disabled: the button would have the same colour as the bubble.
        styleVariant={answer && !isSending ? Primary : Secondary}
        isLoading={isSending}
        disabled={!answer || isSending}
        style={styles.button}
        onPress={() => answer && void send(answer, comment)}
      />
    </Bubble>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', minWidth: 140 } });
