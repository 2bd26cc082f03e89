/*
 * Holds the comment field of a slide and sends its text. `submit` validates first and then calls
 * `send`, whose outcome decides the focus: success clears and leaves the field, failure returns to
 * it with the text intact.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { useController, useForm } from 'react-hook-form';

import { StoriesApi } from '@/services/backend/registry/content';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import type { TextField } from '@/ui/kit/forms/TextField';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

/** The form is reset when the slide changes. */
export function useCommentForm(storyId: string, slideId: string) {
  const { about } = useLocale().translations;
  const showSuccess = useSuccessToast();
  const showError = useErrorToast();
  const input = useRef<ComponentRef<typeof TextField>>(null);

  // After the first submit, `reValidateMode` replaces `mode`, so leaving the field no longer
  // validates it.
  const { control, handleSubmit, reset, setValue } = useForm({
    defaultValues: { comment: '' },
    mode: 'onTouched',
    reValidateMode: 'onSubmit',
  });
  const { field, fieldState } = useController({ control, name: 'comment', rules: requiredValidationRule });
  // `reset` also clears the error and the submitted state, so validation on blur applies again on
  // the next slide.
  useEffect(() => reset(), [reset, slideId]);

  const { send, isSending } = useSend(
    (comment: string) => StoriesApi.storyControllerSaveComment(storyId, slideId, { comment }),
    {
      onSuccess: () => {
        // `setValue` leaves the form submitted, unlike `reset`. The blur on the next line would
        // otherwise report the emptied field as a missing comment.
        setValue('comment', '');
        input.current?.blur();
        showSuccess(about.sentComment);
      },
      onFailure: (failure) => {
        aLogger.warn(failure, 'Warning on saving comment to story slide', { storyId, slideId });
        showError(getFailureText(failure));
        // Open the keyboard again: it pauses the story. Otherwise the next slide would reset the text.
        input.current?.focus();
      },
    },
  );
  // An invalid comment never reaches `send`; it only sets the `error` returned below.
  const submit = () => void handleSubmit(({ comment }) => void send(comment))();

  return { input, field, error: fieldState.error?.message, submit, isSending };
}
