/*
 * Checks `cleanData` with one object that mixes addresses, a separate query, plain text and a
 * number.
 */
import { cleanData } from './cleanData';

test('cleans texts, removes queries and fragments from URLs, and keeps everything else', () => {
  const clean = (text: string) => text.replace('XW8', '***');
  const data = {
    url: 'https://id.example/callback?code=secret&state=1',
    'http.url': 'arvel://sign-in#code=secret',
    'http.query': '?code=secret',
    method: 'GET',
    status_code: 200,
    text: 'Really? Yes, XW8',
  };
  // 'http.query' disappears with its key. The question mark in `text` stays, because only values
  // that begin with a scheme and "://" are cut.
  expect(cleanData(data, clean)).toEqual({
    url: 'https://id.example/callback',
    'http.url': 'arvel://sign-in',
    method: 'GET',
    status_code: 200,
    text: 'Really? Yes, ***',
  });
});
