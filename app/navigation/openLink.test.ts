import { openLink as openSystemLink } from '@/platform/links';

import { isWebAddress, openLink } from './openLink';

jest.mock('@/platform/links', () => ({ openLink: jest.fn(() => Promise.resolve()) }));

describe('openLink', () => {
  beforeEach(() => jest.mocked(openSystemLink).mockClear());

  it.each([
    'javascript:alert(1)',
    ' JavaScript:alert(1)',
    'java\nscript:alert(1)',
    '\u0001javascript:alert(1)',
    'data:text/html,x',
    'file:///etc/passwd',
    'no scheme at all',
    '',
  ])('refuses %j', async (address) => {
    await expect(openLink(address)).rejects.toThrow();
    expect(openSystemLink).not.toHaveBeenCalled();
  });

  it.each([
    'https://a.example/b?c=d e',
    'tel:+79000000000',
    'mailto:a@b.example',
    'geo:55.7,37.6',
    'arvel://garage/add-car',
  ])('hands %s to the system', async (address) => {
    await openLink(address);
    expect(openSystemLink).toHaveBeenCalledWith(address);
  });
});

it.each([
  ['https://a.example', true],
  ['HTTP://a.example', true],
  ['arvel://garage', false],
  ['javascript:alert(1)', false],
  ['/relative', false],
])('isWebAddress(%s) is %s', (address, expected) => expect(isWebAddress(address)).toBe(expected));
