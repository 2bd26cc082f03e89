/*
 * Collects an application to return or cancel an order: a reason, a comment and, for a return,
 * files. The `type` route parameter selects the texts and the list of reasons, while the full
 * parameters go to the sending hook. The button is locked while the form is invalid or the
 * application is being sent.
 */
import { useForm } from 'react-hook-form';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { Textarea } from '@/ui/kit/forms/Textarea';

import { SettingSheet } from '../checkout/SettingSheet';
import { ShopOrderReturnCancelFiles } from '../orders/ShopOrderReturnCancelFiles';
import { type ApplicationValues, useSendApplication } from '../orders/useSendApplication';
import { useReasonsReturnAndCancel } from '../returnAndCancel';

const MAX_COMMENT_LENGTH = 2000;

export function ShopOrderReturnCancel() {
  const { formatString, shop } = useLocale().translations;
  const { form, ...texts } = shop.returnAndCancel;
  const params = useRouteParams('ShopOrderReturnCancel');
  const isReturn = params.type === 'return';
  // The drop-down reads its options by field name, so each reason is wrapped in an object whose
  // `text` is both label and value. The options are undefined as long as there are no reasons.
  const reasons = useReasonsReturnAndCancel(params.type)?.map((text) => ({ text }));
  // A cancellation does not render the file field, so its `files` stay the empty array given here.
  const { control, formState, handleSubmit, trigger } = useForm<ApplicationValues>({
    mode: 'onTouched',
    defaultValues: { reason: '', comment: '', files: [] },
  });
  const { send, isSending } = useSendApplication(params);

  return (
    <SettingSheet
      testID="ORDER_APPLICATION"
      title={isReturn ? texts.titleReturn : texts.titleCancel}
      button={{
        text: isReturn ? texts.returnButton : texts.cancelButton,
        disabled: !formState.isValid || isSending,
        isLoading: isSending,
        // `handleSubmit` returns a function, hence the second call. It validates once more and
        // calls `send` only with valid values.
        onPress: () => void handleSubmit((values) => send(values))(),
      }}
    >
      <FormField
        hasStar
        control={control}
        name="reason"
        label={formatString(form.reason, isReturn ? form.reasonReturn : form.reasonCancel)}
        rules={requiredValidationRule}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={reasons} valueField="text" labelField="text" />
        )}
        // Validate here: a drop-down has no blur event, which triggers validation of text fields.
        onChange={() => void trigger('reason')}
      />
      <FormField
        hasStar
        control={control}
        name="comment"
        rules={requiredValidationRule}
        label={form.comment}
        maxLength={MAX_COMMENT_LENGTH}
        component={(field) => <Textarea {...field} />}
      />
      {isReturn && <ShopOrderReturnCancelFiles control={control} name="files" />}
    </SettingSheet>
  );
}
