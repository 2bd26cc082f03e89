import { useEffect, useRef, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';

export type Outcome<Answer> = { status: 'answered'; answer: Answer } | { status: 'failed'; failure: unknown };

export type CheckState<Answer> = Outcome<Answer> | { status: 'checking' };

interface LatestCheckOptions<Answer> {
  /** Milliseconds without typing after which `askSoon` asks. */
  delay?: number;
  /** Hears of the newest text only, and of none once the component has gone. */
  onOutcome?: (outcome: Outcome<Answer>, text: string) => void;
}

interface Question<Answer> {
  text: string;
  /** Set once it has been asked, until it fails. */
  outcome?: Promise<Outcome<Answer>>;
}

/** Checks a text while it is typed. Answers may overtake each other: only the one to the newest text counts. */
export function useLatestCheck<Answer>(
  check: (text: string) => Promise<Answer>,
  { delay = 500, onOutcome }: LatestCheckOptions<Answer> = {},
) {
  const [shown, setShown] = useState<{ text: string; state: CheckState<Answer> }>();
  const newest = useRef<Question<Answer>>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ check, onOutcome });
  useEffect(() => {
    latest.current = { check, onOutcome };
  });
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      newest.current = undefined;
    },
    [],
  );

  const replaceQuestion = (question?: Question<Answer>) => {
    clearTimeout(timer.current);
    newest.current = question;
    setShown(question && { text: question.text, state: { status: 'checking' } });
  };

  const getOutcome = async (text: string): Promise<Outcome<Answer>> => {
    try {
      return { status: 'answered', answer: await latest.current.check(text) };
    } catch (failure) {
      aLogger.debugError(failure);
      return { status: 'failed', failure };
    }
  };

  const ask = (text: string) => {
    const question: Question<Answer> = { text };
    replaceQuestion(question);
    question.outcome = getOutcome(text).then((outcome) => {
      if (outcome.status === 'failed') question.outcome = undefined;
      if (newest.current !== question) return outcome;
      setShown({ text, state: outcome });
      latest.current.onOutcome?.(outcome, text);
      return outcome;
    });
    return question.outcome;
  };

  return {
    /** Asks at once; never rejects. */
    ask,
    /** For every keystroke: asks once the typing pauses. Earlier answers stop counting at once. */
    askSoon: (text: string) => {
      replaceQuestion({ text });
      timer.current = setTimeout(() => void ask(text), delay);
    },
    /** For the button that must wait for the check: the answer that is there or on its way, else a new one. */
    answerTo: (text: string) => (newest.current?.text === text && newest.current.outcome) || ask(text),
    /** For a text that is not worth a check: no earlier answer counts any more. */
    forget: () => replaceQuestion(undefined),
    /** What to show beside this text; nothing unless it is the newest that was asked for. */
    stateOf: (text: string) => (shown?.text === text ? shown.state : undefined),
  };
}
