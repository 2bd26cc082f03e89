/*
 * Checks which parts of a text are found as links, mentions and hashtags, where they start, and
 * how link markup reads as plain text. Most cases sit at the borders of a match: punctuation after
 * it, a half-finished markup, or one kind inside another.
 */
import { decodeHtml } from './decodeHtml';
import { getReadableText, getTextLinks, usernameRegExp } from './textLinks';

test.each([null, undefined, 5, {}])('finds nothing in %p, which is not a string', (value) => {
  expect([...getTextLinks(value)]).toEqual([]);
  expect(decodeHtml(value)).toBe('');
});

const find = (...args: Parameters<typeof getTextLinks>) => [...getTextLinks(...args)].map(({ text }) => text);

test('finds links, mentions and hashtags in the order of the text', () => {
  const text = 'See $https://a.ru/x:our\nsite$ and https://b.com/y?z=1, @anna.p-1. Or #Осень-24!';
  // `toEqual` ignores undefined properties, so the matches without markup need no `address` or
  // `label` here.
  expect([...getTextLinks(text)]).toEqual([
    { text: '$https://a.ru/x:our\nsite$', start: 4, address: 'https://a.ru/x', label: 'our\nsite' },
    { text: 'https://b.com/y?z=1', start: 34 },
    { text: '@anna.p-1', start: 55 },
    { text: '#Осень-24', start: 69 },
  ]);
});

// A label cannot contain a colon and a backslash turns the markup off; in both cases the bare
// address is still found. "ё" lies outside the range а-я, so "#приём" ends after "при".
test.each([
  ['$https://a.ru:$', ['$https://a.ru:$']],
  ['\\$https://a.ru:x$', ['https://a.ru:x']],
  ['$https://a.ru/x is open', ['https://a.ru/x']],
  ['$https://a.ru:b:c$', ['https://a.ru:b:c']],
  ['http://a.ru, mail@example.com and @a', []],
  ['https://a.ru/#top then #top', ['https://a.ru/#top', '#top']],
  ['#ёлка, #приём', ['#при']],
])('%s', (text, expected) => {
  expect(find(text)).toEqual(expected);
});

test('finds only the enabled kinds, also in two searches at the same time', () => {
  const options = { enableHashtags: true };
  // With links turned off, nothing consumes the URL first, so its "#top" counts as a hashtag.
  expect(find('https://a.ru/#top @anna #b', options)).toEqual(['#top', '#b']);
  expect(find('#a', {})).toEqual([]);

  const first = getTextLinks('#a #b', options);
  first.next();
  expect(find('#c #d', options)).toEqual(['#c', '#d']);
  expect(first.next().value).toMatchObject({ text: '#b' });
});

test.each([
  ['See $https://a.ru/x:our site$ and $https://b.ru$!', 'See our site and https://b.ru!'],
  ['For 5$, or https://a.ru #top', 'For 5$, or https://a.ru #top'],
])('reads "%s" as "%s"', (text, readable) => {
  expect(getReadableText(text)).toBe(readable);
});

// The first and the last character are matched separately, so a name needs at least two.
test.each([
  ['an', true],
  ['anna.p-1', true],
  ['a', false],
  ['1anna', false],
  ['anna.', false],
  ['анна', false],
])('user name %s: %s', (name, isValid) => {
  expect(usernameRegExp.test(name)).toBe(isValid);
});
