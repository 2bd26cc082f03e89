import { isCancel } from 'axios';

import { changeSession } from '@/services/auth/tokens/session';
import { storage } from '@/services/storage/storage';

import { bindToUser } from './bindToUser';
import { createHttpInstance } from '../createHttpInstance';

const stay = () => undefined;
const signOut = () => {
  changeSession();
  storage.clearTokens();
};
const renew = () => storage.setTokens('renewed', 'renewed');
function signIn() {
  changeSession();
  storage.setTokens('access', 'refresh');
}

test.each([
  ['keeps a request when the token is renewed', signIn, renew, renew, { isSent: true, isDropped: false }],
  ['keeps the request of a guest who signs in', signOut, stay, signIn, { isSent: true, isDropped: false }],
  ['drops a response after the sign-out', signIn, stay, signOut, { isSent: true, isDropped: true }],
  [
    'drops a response after another user has signed in',
    signIn,
    stay,
    signIn,
    { isSent: true, isDropped: true },
  ],
  ['sends no request of the previous user', signIn, signIn, stay, { isSent: false, isDropped: true }],
])('%s', async (_, atFirst, beforeSending, beforeAnswer, expected) => {
  atFirst();
  const client = createHttpInstance([
    bindToUser,
    (request) => {
      beforeSending();
      return request;
    },
  ]);
  let isSent = false;
  const outcome = await client
    .request({
      adapter: async (config) => {
        isSent = true;
        beforeAnswer();
        return { data: '', status: 200, statusText: 'OK', headers: {}, config };
      },
    })
    .catch((failure: unknown) => failure);
  expect({ isSent, isDropped: isCancel(outcome) }).toEqual(expected);
});

test.each([
  ['its own signal', (own: AbortController) => own.abort()],
  ['a sign-out', signOut],
])('cancels a request that has its own signal by %s', async (_, cancel) => {
  signIn();
  const own = new AbortController();
  const outcome = createHttpInstance([bindToUser]).get('', {
    signal: own.signal,
    adapter: async (config) => {
      cancel(own);
      return { data: '', status: 200, statusText: 'OK', headers: {}, config };
    },
  });
  await expect(outcome).rejects.toMatchObject({ code: 'ERR_CANCELED' });
});
