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
  ['a renewed token changes nothing', signIn, renew, renew, { isSent: true, isDropped: false }],
  ['a guest who signs in is answered', signOut, stay, signIn, { isSent: true, isDropped: false }],
  ['an answer after the sign-out is dropped', signIn, stay, signOut, { isSent: true, isDropped: true }],
  ['so is one after another sign-in', signIn, stay, signIn, { isSent: true, isDropped: true }],
  ["nothing leaves in the next user's name", signIn, signIn, stay, { isSent: false, isDropped: true }],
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
  ["its user's leaving", signOut],
])('a request with a signal of its own is cancelled by %s', async (_, cancel) => {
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
