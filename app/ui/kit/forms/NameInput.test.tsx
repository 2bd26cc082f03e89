/*
 * Checks the name and phone fields together in one form. A signed-in user is supplied through the
 * auth context, the fields copy that user's data into the form, and the shown texts and the state
 * of the button reveal the outcome. The form is first rendered without a user and then rerendered,
 * never remounted, so typed text and validation state carry over from step to step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { useForm } from 'react-hook-form';

import { AuthContext } from '@/services/auth/authContext';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';

import { NameInput } from './NameInput';
import { PhoneFormInput } from './PhoneFormInput';

function Form({ user }: { user?: { first_name?: string; phone?: string } }) {
  const { control, setValue, formState } = useForm({
    mode: 'onChange',
    defaultValues: { name: '', phone: '' },
  });
  const auth = use(AuthContext);
  return (
    <AuthContext value={{ ...auth, userData: user ? { sub: '1', exp: 0, ext: { ...user } } : null }}>
      <NameInput control={control} setValue={setValue} />
      <PhoneFormInput control={control} setValue={setValue} />
      <ButtonWithText text="Send" disabled={!formState.isValid} />
    </AuthContext>
  );
}

/**
 * The form validates asynchronously, so the awaited empty `act` lets its state settle before
 * anything is expected of the button.
 */
const show = async (user: object) => {
  screen.rerender(<Form user={user} />);
  await act(async () => undefined);
};
const getTexts = () =>
  ['NAME_INPUT', 'PHONE_INPUT'].map((id) => screen.getByTestId(id).props.value as string);

it("is prefilled with the user's name, and keeps typed text until another user signs in", async () => {
  const anna = { first_name: 'Анна', phone: '79123456789' };
  render(<Form />);
  await show(anna);
  expect(getTexts()).toEqual(['Анна', '+7 (912) 345-67-89']);
  expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled();

  // The mask drops `-1`. The copied user is a new object with equal values, which must not
  // overwrite the typed text.
  fireEvent.changeText(screen.getByTestId('NAME_INPUT'), 'Семён-1');
  await show({ ...anna });
  expect(getTexts()).toEqual(['Семён', '+7 (912) 345-67-89']);

  // This user has no first name, so the field is emptied and the required rule disables the
  // button.
  await show({ phone: '79990000000' });
  expect(getTexts()).toEqual(['', '+7 (999) 000-00-00']);
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();
});
