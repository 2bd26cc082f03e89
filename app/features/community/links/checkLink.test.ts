import { SHARE_LINK_TEMPLATE } from '@/navigation/shareLinks';

import { checkLink } from './checkLink';

it('turns a share link into a link of the app', () => {
  expect(checkLink(`${SHARE_LINK_TEMPLATE}/posts?deep_link_value=posts&deep_link_sub1=7`)).toEqual({
    address: 'arvel://af-internal?deep_link_value=posts&deep_link_sub1=7',
    isExternal: false,
  });
});

it.each([
  ['https://a.example/page', true],
  ['HTTPS://a.example', true],
  ['ht\ttps://a.example', true],
  ['arvel://web-view/modal/https%3A%2F%2Fa.example/Title', true],
  ['arvel:///web-view//pdf/https%3A%2F%2Fa.example/Title', true],
  [`${SHARE_LINK_TEMPLATE}.a.example/posts`, true],
  [`${SHARE_LINK_TEMPLATE.replace('.', '-')}/posts`, true],
  ['arvel://service/warranty', false],
  ['tel://88000000000', false],
])('%j is external: %s', (link, isExternal) => {
  expect(checkLink(link).isExternal).toBe(isExternal);
});
