import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import type { FormRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { ActionCallbackModal } from '@/ui/kit/actionModal/ActionCallbackModal';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import type { InputBaseProps } from '@/ui/kit/forms/fieldTypes';
import { FormField } from '@/ui/kit/forms/FormField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';

import type { useCarEdit } from './useCarEdit';

interface CarEditFormProps {
  title: string;
  prompt: string;
  /** The current value. If it changes later, the field is updated. */
  currentText?: string;
  rules: FormRule;
  field: Omit<InputBaseProps, 'value' | 'onBlur'> & { label: string };
  isLoading: boolean;
  edit: ReturnType<typeof useCarEdit>;
}

/** A modal screen that edits one value of a car. */
export function CarEditForm({ title, isLoading, ...formProps }: CarEditFormProps) {
  const { paddingTop } = useSafeAreaStyles();
  return (
    <View style={[sharedLayoutStyles.flex, paddingTop]}>
      <ModalTopBar title={title} />
      {isLoading ? <Empty isLoading containerStyle={sharedLayoutStyles.flex} /> : <Form {...formProps} />}
      <ActionCallbackModal {...formProps.edit.failureDialog} />
    </View>
  );
}

/** Mounts after the car has loaded, otherwise the field would be empty at first. */
function Form({ prompt, currentText, rules, field, edit }: Omit<CarEditFormProps, 'title' | 'isLoading'>) {
  const { common } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onChange',
    defaultValues: { text: currentText ?? '' },
  });

  useEffect(() => {
    if (currentText) setValue('text', currentText, { shouldValidate: true });
  }, [currentText, setValue]);

  return (
    <ScrollViewContainer isFlex isModal contentContainerStyle={[sharedLayoutStyles.gap16, paddingBottom]}>
      <Typography>{prompt}</Typography>
      <FormField hasStar control={control} name="text" rules={rules} {...field} />
      <Spacer />
      <TypographicButton
        isDisabled={!formState.isValid}
        isLoading={edit.isSaving}
        onClick={() => void handleSubmit(({ text }) => edit.save(text))()}
      >
        {common.save}
      </TypographicButton>
    </ScrollViewContainer>
  );
}
