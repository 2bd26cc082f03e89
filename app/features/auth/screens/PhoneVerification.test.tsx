import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';

import { changeSession } from '@/services/auth/tokens/session';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { queryConfig } from '@/services/query/queryClient';
import { storage } from '@/services/storage/storage';
import { wait } from '@/services/utils/wait';

import { PhoneVerification } from './PhoneVerification';

const mockIdentity = {
  createVerificationFlow: jest.fn(),
  completeVerificationFlow: jest.fn(),
  createLoginRequest: jest.fn(),
  postPhoneChangeRequest: jest.fn(),
  patchIdentityPhone: jest.fn(),
};
jest.mock('@/services/auth/identity/IDPClientApi', () => ({
  IDPClientApi: {
    createVerificationFlow: (body: object) => mockIdentity.createVerificationFlow(body),
    completeVerificationFlow: (body: object) => mockIdentity.completeVerificationFlow(body),
    createLoginRequest: () => mockIdentity.createLoginRequest(),
    postPhoneChangeRequest: (body: object) => mockIdentity.postPhoneChangeRequest(body),
    patchIdentityPhone: (body: object) => mockIdentity.patchIdentityPhone(body),
  },
}));
const signIn = { type: 'login', userId: 'vera', isRegistration: false };
let mockPurpose: object = signIn;
jest.mock('@/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ isFocused: () => false }),
  useRouteParams: () => mockPurpose,
}));
const mockShowSuccess = jest.fn();
jest.mock('@/ui/kit/toasts/useSuccessToast', () => ({ useSuccessToast: () => mockShowSuccess }));

const { auth, connection } = localizedStrings;
const { codeExpired } = auth.recoverAccess;
const SECOND = 1000;
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * SECOND).toISOString();
const sendsCode = (flowId: string, { delay = 0, by = mockIdentity.createVerificationFlow } = {}) =>
  by.mockImplementationOnce(async () => {
    if (delay) await wait(delay * SECOND);
    const times = { issuedAt: inSeconds(0), expiresAt: inSeconds(600) };
    return { data: { flowId, ...times, sentTo: '+7 900', codeTransport: 'sms' } };
  });
const refused = (data: object) => new AxiosError('', undefined, undefined, {}, { data } as AxiosResponse);

let client: QueryClient;
const open = async () => {
  render(
    <QueryClientProvider client={client}>
      <PhoneVerification />
    </QueryClientProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
};
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * SECOND));
const enter = (code: string) => act(async () => fireEvent.changeText(screen.getByTestId('CODE_INPUT'), code));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.useFakeTimers();
  Object.values(mockIdentity).forEach((operation) => operation.mockReset());
  mockShowSuccess.mockReset();
  mockPurpose = signIn;
  storage.general.clearAll();
  storage.clearTokens();
  client = new QueryClient({ defaultOptions: queryConfig });
});
afterEach(() => {
  client.clear();
  jest.useRealTimers();
});

test('reopening the screen uses the same code until it expires', async () => {
  sendsCode('first');
  await open();
  screen.unmount();
  await pass(599);
  await open();
  expect(mockIdentity.createVerificationFlow).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(codeExpired)).toBeNull();
  await pass(2);
  expect(screen.getByText(codeExpired)).toBeTruthy();
  screen.unmount();
  sendsCode('second');
  await open();
  expect(mockIdentity.createVerificationFlow).toHaveBeenCalledTimes(2);
  expect(screen.queryByText(codeExpired)).toBeNull();
});

test('counts down to the next code, even while the app is in the background', async () => {
  sendsCode('first');
  await open();
  expect(screen.getByText('Resend code in 60 seconds')).toBeTruthy();
  await pass(1);
  expect(screen.getByText('Resend code in 59 seconds')).toBeTruthy();
  jest.setSystemTime(Date.now() + 57 * SECOND);
  await pass(1);
  expect(screen.getByText('Resend code in 1 second')).toBeTruthy();
  await pass(1);
  await enter('12');
  sendsCode('second');
  await press('Send new code');
  expect(screen.getByText('Resend code in 60 seconds')).toBeTruthy();
  expect(screen.getByTestId('CODE_INPUT').props.value).toBe('');
});

test('checks each complete code once, and only one at a time', async () => {
  let refuse = () => {};
  mockIdentity.completeVerificationFlow.mockImplementation(
    () =>
      new Promise((_, reject) => {
        refuse = () => reject(refused({ message: 'Wrong code' }));
      }),
  );
  sendsCode('first');
  await open();
  await enter('123 456');
  await enter('12345');
  await enter('123457');
  expect(mockIdentity.completeVerificationFlow.mock.calls).toEqual([
    [{ code: '123456', flowId: 'first', userId: 'vera', isRegistration: false }],
  ]);
  await act(async () => refuse());
  expect(screen.getByText('Wrong code')).toBeTruthy();
  await enter('12345');
  await enter('123458');
  expect(mockIdentity.completeVerificationFlow).toHaveBeenCalledTimes(2);
});

test('a code that is entered before the response to its request is checked after it', async () => {
  mockIdentity.completeVerificationFlow.mockRejectedValue(refused({ message: 'Wrong code' }));
  sendsCode('first', { delay: 5 });
  await open();
  await enter('123456');
  expect(screen.queryByText(codeExpired)).toBeNull();
  await pass(5);
  await pass(60);
  sendsCode('second', { delay: 5 });
  await press('Send new code');
  await enter('234567');
  await pass(5);
  expect(mockIdentity.completeVerificationFlow.mock.calls).toMatchObject([
    [{ code: '123456', flowId: 'first' }],
    [{ code: '234567', flowId: 'second' }],
  ]);
});

test('a code that is entered after a failed request is not checked with the next one', async () => {
  mockIdentity.createVerificationFlow.mockRejectedValueOnce(new AxiosError('Network Error'));
  await open();
  await pass(1);
  await enter('123456');
  expect(screen.getByText(codeExpired)).toBeTruthy();
  sendsCode('first');
  await press('Send new code');
  await pass(1);
  expect(screen.getByTestId('CODE_INPUT').props.value).toBe('');
  expect(mockIdentity.completeVerificationFlow).not.toHaveBeenCalled();
});

test('a code pasted over or after a rejected one replaces it and is checked', async () => {
  mockIdentity.completeVerificationFlow.mockRejectedValue(refused({ message: 'Wrong code' }));
  sendsCode('first');
  await open();
  for (const text of ['111111', '222 222', '222222333333', '3333334']) await enter(text);
  expect(mockIdentity.completeVerificationFlow.mock.calls.map(([{ code }]) => code)).toEqual([
    '111111',
    '222222',
    '333333',
  ]);
  expect(screen.getByTestId('CODE_INPUT').props.value).toBe('333333');
});

test.each([
  ['signs nobody in', 'after another sign-in', false],
  ['signs the user in', 'if the user has only left the screen', true],
])('a check that takes long %s %s', async (_, __, isSameSession) => {
  mockIdentity.completeVerificationFlow.mockImplementation(() => wait(5 * SECOND));
  sendsCode('first');
  await open();
  await enter('123456');
  screen.unmount();
  if (!isSameSession) changeSession();
  await pass(5);
  expect(mockIdentity.createLoginRequest).toHaveBeenCalledTimes(isSameSession ? 1 : 0);
});

test.each([
  ['is not shown after a sign-out', false],
  ['is shown if the user has only left the screen', true],
])('a new phone number that is confirmed late %s', async (_, isSameSession) => {
  mockPurpose = { type: 'phone-change', phone: '+7 901' };
  storage.setTokens('access', 'refresh');
  mockIdentity.patchIdentityPhone.mockImplementation(() =>
    wait(5 * SECOND).then(() => ({ data: { newPhone: '+7 901' } })),
  );
  sendsCode('first', { by: mockIdentity.postPhoneChangeRequest });
  await open();
  await enter('123456');
  screen.unmount();
  if (!isSameSession) changeSession();
  await pass(5);
  expect(mockShowSuccess).toHaveBeenCalledTimes(isSameSession ? 1 : 0);
});

test.each<[string, Error, string]>([
  ['offline', new AxiosError('Network Error'), connection.notConnection],
  ['because the service rejects the request', refused({ message: 'Blocked' }), 'Blocked'],
])('if no code could be sent %s, there is no automatic retry', async (_, failure, message) => {
  mockIdentity.createVerificationFlow.mockRejectedValue(failure);
  await open();
  await pass(10);
  expect(screen.getByText(message)).toBeTruthy();
  expect(mockIdentity.createVerificationFlow).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Send new code' })).toBeEnabled();
});

test('counts down when another device has just requested a code, but cannot check that code', async () => {
  const failure = refused({ code: ErrorCodesEnum.TooManyRequests, message: 'No', error: 45 });
  mockIdentity.createVerificationFlow.mockRejectedValue(failure);
  await open();
  await pass(10);
  expect(screen.getByText('Resend code in 35 seconds')).toBeTruthy();
  await enter('123456');
  expect(screen.getByText(codeExpired)).toBeTruthy();
});
