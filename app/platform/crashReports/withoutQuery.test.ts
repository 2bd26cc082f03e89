/*
 * One object holds every case: web and app addresses are cut, the "http.query" key disappears, and
 * a question mark in text without a scheme stays.
 */
import { withoutQuery } from './withoutQuery';

test('addresses lose their queries and fragments, everything else stays', () => {
  expect(
    withoutQuery({
      url: 'https://id.example/callback?code=secret&state=1',
      'http.url': 'arvel://sign-in#code=secret',
      'http.query': '?code=secret',
      method: 'GET',
      status_code: 200,
      text: 'Really? Yes',
    }),
  ).toEqual({
    url: 'https://id.example/callback',
    'http.url': 'arvel://sign-in',
    method: 'GET',
    status_code: 200,
    text: 'Really? Yes',
  });
});
