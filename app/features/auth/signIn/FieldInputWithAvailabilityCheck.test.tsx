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

type PendingRequest = { resolve: (response: unknown) => void; reject: (failure: unknown) => void };
const requests = new Map<string, PendingRequest>();
const getIsAvailable = jest.fn(
  (value: string) => new Promise((resolve, reject) => requests.set(value, { resolve, reject })),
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
      getIsAvailable={getIsAvailable}
      testID="FIELD"
    />
  );
}

const enter = (text: string) => act(async () => fireEvent.changeText(screen.getByTestId('FIELD'), text));
const respond = (value: string, result: unknown) => act(async () => requests.get(value)?.resolve(result));
const isConfirmed = () => screen.queryByText(IconEnum.Mark, { includeHiddenElements: true }) !== null;

beforeEach(async () => {
  getIsAvailable.mockClear();
  render(<Form />);
  await act(async () => fireEvent(screen.getByTestId('FIELD'), 'blur'));
});

test('sends no request for invalid values and for the current value', async () => {
  expect(screen.getByText('Missing')).toBeTruthy();
  await enter('a');
  expect(screen.getByText('Too short')).toBeTruthy();
  await enter('anna');
  expect(screen.queryByText('Too short')).toBeNull();
  expect(isConfirmed()).toBe(false);
  expect(getIsAvailable).not.toHaveBeenCalled();
});

test('if responses arrive in another order, only that for the latest value counts', async () => {
  await enter('vera');
  await enter('vera2');
  await respond('vera', true);
  expect(isConfirmed()).toBe(false);
  await respond('vera2', true);
  expect(isConfirmed()).toBe(true);

  await enter('vera');
  await enter('vera3');
  await respond('vera3', false);
  await respond('vera', true);
  expect(screen.getByText('Taken')).toBeTruthy();
  expect(isConfirmed()).toBe(false);
});

test.each<[string, (to: PendingRequest) => void, string]>([
  ['a text as response', ({ resolve }) => resolve('Has no telematics'), 'Has no telematics'],
  ['a response without a value', ({ resolve }) => resolve(undefined), 'Taken'],
  ['another error', ({ reject }) => reject(new Error('broken')), 'Taken'],
  ['status 409', ({ reject }) => reject(respondWith(409)), 'Taken'],
  ['status 502', ({ reject }) => reject(respondWith(502)), getFailureText(respondWith(502))],
  [
    'no response',
    ({ reject }) => reject(new AxiosError('Network Error')),
    localizedStrings.connection.notConnection,
  ],
])('%s is shown as an error', async (_, reply, message) => {
  await enter('boris');
  await act(async () => reply(requests.get('boris')!));
  expect(screen.getByText(message)).toBeTruthy();
  expect(isConfirmed()).toBe(false);
});
