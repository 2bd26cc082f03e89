/*
 * Types into a form with two fields, one that shows its own validation error and one that does
 * not, and checks which error texts appear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { FormField } from './FormField';
import { LegacyController } from './LegacyController';

function Form() {
  // The mode "onChange" validates on each change, so the tests need no submit.
  const { control } = useForm({ mode: 'onChange', defaultValues: { code: 'A1', city: 'Omsk' } });
  return (
    <>
      <FormField
        control={control}
        name="code"
        label="Code"
        rules={{ required: 'No code' }}
        error="Code taken"
      />
      <LegacyController control={control} name="city" testID="CITY" rules={{ required: 'No city' }} />
    </>
  );
}

/**
 * The form validates asynchronously, so the async `act` waits until the resulting error has been
 * rendered. Without it, the checks could run too early.
 */
const enter = (id: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByTestId(id), text));

it("shows the field's validation error; if there is none, the caller's error", async () => {
  render(<Form />);
  expect(screen.getByText('Code taken')).toBeTruthy();

  await enter('FIELD.code', '');
  expect(screen.getByText('No code')).toBeTruthy();
  expect(screen.queryByText('Code taken')).toBeNull();

  await enter('FIELD.code', 'A2');
  expect(screen.getByText('Code taken')).toBeTruthy();
});

it("a controller without `showsError` shows only the caller's errors", async () => {
  render(<Form />);
  await enter('CITY', '');
  expect(screen.queryByText('No city')).toBeNull();
});
