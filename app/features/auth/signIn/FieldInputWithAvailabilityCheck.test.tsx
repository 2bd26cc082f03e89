import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { useForm } from 'react-hook-form';

import { getFailureText } from '@/services/errors/getFailureText';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { IconEnum } from '@/ui/theme/icons';

import { FieldInputWithAvailabilityCheck } from './FieldInputWithAvailabilityCheck';

jest.mock('@/services/auth/identity/IDPClientApi', () => ({ IDPClientApi: {} }));

const respondWith = (status: number) =>
  new AxiosError('', undefined, undefined, {}, { status } as AxiosResponse);

type Answer = { resolve: (answer: unknown) => void; reject: (failure: unknown) => void };
const answers = new Map<string, Answer>();
const ask = jest.fn(
  (value: string) => new Promise((resolve, reject) => answers.set(value, { resolve, reject })),
);

function Form() {
  const { control } = useForm({ mode: 'onTouched', defaultValues: { name: '' } });
  return (
    <FieldInputWithAvailabilityCheck
      control={control}
      fieldName="name"
      label="Name"
      rules={{ required: 'Missing', validate: (value) => value !== 'a' || 'Too short' }}
      cannotUseError="Taken"
      currentValue="anna"
      getIsAvailable={ask}
      testID="FIELD"
    />
  );
}

const enter = (text: string) => act(async () => fireEvent.changeText(screen.getByTestId('FIELD'), text));
const answer = (value: string, result: unknown) => act(async () => answers.get(value)?.resolve(result));
const isConfirmed = () => screen.queryByText(IconEnum.Mark, { includeHiddenElements: true }) !== null;

beforeEach(async () => {
  ask.mockClear();
  render(<Form />);
  await act(async () => fireEvent(screen.getByTestId('FIELD'), 'blur'));
});

test('asks only for what passes the rules and is not the own value', async () => {
  expect(screen.getByText('Missing')).toBeTruthy();
  await enter('a');
  expect(screen.getByText('Too short')).toBeTruthy();
  await enter('anna');
  expect(screen.queryByText('Too short')).toBeNull();
  expect(isConfirmed()).toBe(false);
  expect(ask).not.toHaveBeenCalled();
});

test('answers that overtake each other: the newest value alone decides', async () => {
  await enter('vera');
  await enter('vera2');
  await answer('vera', true);
  expect(isConfirmed()).toBe(false);
  await answer('vera2', true);
  expect(isConfirmed()).toBe(true);

  await enter('vera');
  await enter('vera3');
  await answer('vera3', false);
  await answer('vera', true);
  expect(screen.getByText('Taken')).toBeTruthy();
  expect(isConfirmed()).toBe(false);
});

test.each<[string, (to: Answer) => void, string]>([
  ['a text', ({ resolve }) => resolve('Has no telematics'), 'Has no telematics'],
  ['neither yes nor no', ({ resolve }) => resolve(undefined), 'Taken'],
  ['a failure', ({ reject }) => reject(new Error('broken')), 'Taken'],
  ['a refusal', ({ reject }) => reject(respondWith(409)), 'Taken'],
  ['a service that is down', ({ reject }) => reject(respondWith(502)), getFailureText(respondWith(502))],
  [
    'a lost connection',
    ({ reject }) => reject(new AxiosError('Network Error')),
    localizedStrings.connection.notConnection,
  ],
])('%s as the answer', async (_, reply, message) => {
  await enter('boris');
  await act(async () => reply(answers.get('boris')!));
  expect(screen.getByText(message)).toBeTruthy();
  expect(isConfirmed()).toBe(false);
});
