/*
 * Runs the validation rules through a real form, so that the form library's own handling of
 * `required` and length limits is tested along with the patterns. Each table row names a rule,
 * several values and the one message they must all give. `validate` mounts a new form for each
 * value, so no error carries over from the previous one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import * as rules from './validationRules';

// Fixes the device language, because the expected messages below are English texts.
jest.mock('@/platform/localeInfo', () => ({ getDeviceLanguage: () => 'en-US' }));

const REQUIRED = 'This field is required';
const MAIL = 'Invalid mail format';
const PHONE = 'Invalid phone format';
const LINK = 'Invalid link format';
const PLATE = 'License plate must be type A777AA777';

/** Returns the error message of a field with this rule and value. */
async function validate(rule: rules.FormRule, value: unknown) {
  const { result } = renderHook(() => {
    const form = useForm<{ field: unknown }>({ defaultValues: { field: value } });
    form.register('field', rule as object);
    // Reading `errors` during render subscribes the hook to them. Without this, the result would
    // not be rendered again after `trigger`.
    return { ...form, errors: form.formState.errors };
  });
  await act(() => result.current.trigger());
  return result.current.errors.field?.message;
}

/**
 * Formatting is dropped before counting: '+7 (999) 123-45-67' has 11 digits and passes, '999 123
 * 45 67' has 10 and fails.
 */
const phone = rules.phoneValidationRule(11);

// An undefined message means that the values are accepted. 0 counts as filled in, but false and an
// empty list do not. Some letters only look Latin: the second VIN starts with a Cyrillic one and
// is refused.
test.each<[string, rules.FormRule, unknown[], string | undefined]>([
  ['required', rules.requiredValidationRule, ['', undefined, null, false, []], REQUIRED],
  ['required', rules.requiredValidationRule, ['x', 0, true, [1]], undefined],
  ['list', rules.minArrayLengthValidation, [[]], REQUIRED],
  ['reason', rules.requestReasonValidation, [''], 'Please fill in request reason'],
  ['mail', rules.emailValidationRule, ['a.b-c@mail.some-host.com'], undefined],
  ['mail', rules.emailValidationRule, ['a+b@host.com', 'a@host.museum', 'имя@host.com', 'a@host'], MAIL],
  ['mail', rules.emailValidationRule, [''], REQUIRED],
  ['optional mail', rules.emailOptionalValidationRule, ['', undefined, 'a@host.com'], undefined],
  ['optional mail', rules.emailOptionalValidationRule, ['a@'], MAIL],
  ['phone', phone, ['+7 (999) 123-45-67', '8 999 123 45 67', 79991234567], undefined],
  ['phone', phone, ['999 123 45 67'], PHONE],
  ['phone', phone, [''], REQUIRED],
  ['link', rules.linkValidationRule, ['HTTPS://a', 'http://a.b', 'arvel://x'], undefined],
  ['link', rules.linkValidationRule, ['https://', 'ftp://a', 'see https://a'], LINK],
  ['VIN', rules.vinValidationRule, ['xW8zzz'], undefined],
  ['VIN', rules.vinValidationRule, ['XW8 ZZ', 'ХW8'], 'Invalid VIN format'],
  ['password', rules.passwordValidationRule, ['12345678', 'x'.repeat(20)], undefined],
  ['password', rules.passwordValidationRule, ['1234567'], 'The number of characters must be at least 8'],
  [
    'password',
    rules.passwordValidationRule,
    ['x'.repeat(21)],
    'The number of characters must be less than 20',
  ],
  ['least', rules.minLengthValidationRule(3), ['abc', 123], undefined],
  ['least', rules.minLengthValidationRule(3), ['ab', 12], 'The number of characters must be at least 3'],
  ['exact', rules.lengthValidationRule(3), ['ab', 'abcd'], 'The value must contain 3 characters'],
  ['most', rules.maxLengthValidationRule(3), ['abcd'], 'The number of characters must be less than 3'],
  ['plate', rules.licensePlateValidationRule, ['А123ВС77', 'k123mn777'], undefined],
  ['plate', rules.licensePlateValidationRule, ['А123ВС7', 'А 123 ВС 77', 'Ё123ВС77', 'А123ВС7777'], PLATE],
  ['optional plate', rules.optionalPlateValidationRule, [''], undefined],
  ['optional plate', rules.optionalPlateValidationRule, ['A'], PLATE],
])('%s rule', async (_, rule, values, message) => {
  // The value is compared together with its message, so that a failure shows which value of the
  // row caused it.
  for (const value of values) expect([value, await validate(rule, value)]).toEqual([value, message]);
});
