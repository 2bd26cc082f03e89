import { useForm } from 'react-hook-form';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Textarea } from '@/ui/kit/forms/Textarea';

import { SettingSheet } from '../checkout/SettingSheet';
import { ShopOrderReturnCancelFiles } from '../orders/ShopOrderReturnCancelFiles';
import { type ApplicationValues, useSendApplication } from '../orders/useSendApplication';
import { useReasonsReturnAndCancel } from '../returnAndCancel';

const MAX_COMMENT_LENGTH = 2000;

/** The request to cancel an order that is paid, or to take back one that is completed. */
export function ShopOrderReturnCancel() {
  const { formatString, shop } = useLocale().translations;
  const { form, ...texts } = shop.returnAndCancel;
  const params = useRouteParams('ShopOrderReturnCancel');
  const isReturn = params.type === 'return';
  const reasons = useReasonsReturnAndCancel(params.type)?.map((text) => ({ text }));
  const { control, formState, handleSubmit, trigger } = useForm<ApplicationValues>({
    mode: 'onTouched',
    defaultValues: { reason: '', comment: '', files: [] },
  });
  const { errors, isValid } = formState;
  const { send, isSending } = useSendApplication(params);

  return (
    <SettingSheet
      testID="ORDER_APPLICATION"
      title={isReturn ? texts.titleReturn : texts.titleCancel}
      button={{
        text: isReturn ? texts.returnButton : texts.cancelButton,
        disabled: !isValid || isSending,
        isLoading: isSending,
        onPress: () => void handleSubmit((values) => send(values))(),
      }}
    >
      <LegacyController
        control={control}
        name="reason"
        label={`${formatString(form.reason, isReturn ? form.reasonReturn : form.reasonCancel)}*`}
        error={errors.reason?.message}
        rules={requiredValidationRule}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={reasons} valueField="text" labelField="text" />
        )}
        // A list is never left like a text field, which is when the form would look at it.
        onChange={() => void trigger('reason')}
      />
      <LegacyController
        control={control}
        name="comment"
        rules={requiredValidationRule}
        component={({ value, onChange, onBlur }) => (
          <Textarea
            label={`${form.comment}*`}
            maxLength={MAX_COMMENT_LENGTH}
            error={errors.comment?.message}
            value={value}
            onChange={onChange}
            onBlur={onBlur}
          />
        )}
      />
      {isReturn && <ShopOrderReturnCancelFiles control={control} name="files" />}
    </SettingSheet>
  );
}
