/*
 * Connects the terms checkbox to a form field and makes that field required.
 */
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';

import { requiredValidationRule } from '@/services/constants/validationRules';
import { AgreeWithTermsCheckbox } from '@/ui/kit/choices/AgreeWithTermsCheckbox';

interface ConsentFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  testID?: string;
}

/** The consent to the processing of personal data, which the form requires. */
export function ConsentField<Values extends FieldValues>({
  control,
  name,
  testID,
}: ConsentFieldProps<Values>) {
  // The rule is registered here, so forms need not pass one.
  const { field } = useController({ control, name, rules: requiredValidationRule });
  // An initial value of undefined shows as unchecked. Whatever the checkbox passes to `onPress`
  // becomes the form's value.
  return <AgreeWithTermsCheckbox testID={testID} isChecked={!!field.value} onPress={field.onChange} />;
}
