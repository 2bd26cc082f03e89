import { parseConciergeContent } from './queries';

test.each([
  ['null', null],
  ['{"list":"soon","phone":8800}', { list: [], phone: '' }],
  [
    '{"list":[null,{"title":"Call","description":{}}],"phone":" "}',
    { list: [{ title: 'Call', description: '' }], phone: '' },
  ],
])('reads %s', (json, content) => {
  expect(parseConciergeContent(json)).toEqual(content);
});
