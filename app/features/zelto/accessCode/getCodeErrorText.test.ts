import { AxiosError, type AxiosResponse } from 'axios';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { getCodeErrorText } from './getCodeErrorText';

const { connection, errorBoundary, telematics } = localizedStrings;
const wrongCode = telematics.messageCodes.A00285;
const refused = { data: { message: 'Busy' } } as AxiosResponse;

test.each([
  ['a known code', new Error('Details', { cause: 'A00285' }), `${wrongCode}\nDetails`],
  ['a known code without details', new Error('', { cause: 'A00285' }), wrongCode],
  ['an unknown code', new Error('Details', { cause: 'constructor' }), `${errorBoundary.title}\nDetails`],
  [
    'a refused request',
    new AxiosError('503', '', undefined, undefined, refused),
    `${errorBoundary.title}\n{"message":"Busy"}`,
  ],
  [
    "a proxy's HTML page",
    new AxiosError('502', '', undefined, undefined, { data: '<html>' } as AxiosResponse),
    errorBoundary.title,
  ],
  ['a lost connection', new AxiosError('Network Error'), connection.notConnection],
])('describes %s', (_, failure, text) => expect(getCodeErrorText(failure)).toBe(text));
