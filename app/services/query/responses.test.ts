import {
  readCollection,
  readList,
  readNumber,
  readOptionalRecord,
  readPage,
  readRecord,
  MalformedResponseError,
} from './responses';

const readers = { readCollection, readList, readNumber, readOptionalRecord, readPage, readRecord };
const read = (reader: keyof typeof readers, data: unknown) =>
  (readers[reader] as (answer: object) => unknown)({ data, config: { url: '/cars?vin=SECRET' } });
const meta = { skip: 0, take: 20, count: 0 };

test.each([
  ['readList', [null, undefined, '', {}, { data: [] }]],
  ['readRecord', [null, '', 'OK', []]],
  ['readOptionalRecord', ['OK', []]],
  ['readNumber', [null, '3', {}]],
  ['readPage', [null, {}, [], { data: null }, { data: {}, meta }]],
  ['readCollection', [null, [], { total: 3 }]],
] as const)('%s rejects malformed bodies, and its error contains only the path', (reader, bodies) => {
  for (const body of bodies) {
    expect(() => read(reader, body)).toThrow(MalformedResponseError);
    expect(() => read(reader, body)).toThrow(/from \/cars$/);
  }
});

test.each([
  ['readList', [0, null, 2], [0, 2]],
  ['readNumber', 0, 0],
  ['readOptionalRecord', '', null],
  ['readPage', { data: [1, null], total: 1 }, { data: [1], total: 1 }],
  ['readPage', { data: [{ id: 1, tags: [{}] }, {}] }, { data: [{ id: 1, tags: [] }] }],
  ['readPage', { data: null, meta }, { data: [], meta }],
  ['readCollection', { items: [null, { id: 1, data: null }], total: 0 }, { items: [], total: 0 }],
  [
    'readRecord',
    { body: { list: [null, { id: 1, tags: ['a', null] }] } },
    { body: { list: [{ id: 1, tags: ['a'] }] } },
  ],
  ['readList', [{ prizes: [null] }, { prizes: null }], [{ prizes: [] }, { prizes: null }]],
  ['readPage', { data: [{ winners: [null, { id: 1 }] }] }, { data: [{ winners: [{ id: 1 }] }] }],
  ['readRecord', { point: [null, 55.7], week: [true, null] }, { point: [null, 55.7], week: [true, null] }],
] as const)('%s cleans %j', (reader, body, expected) => {
  expect(read(reader, body)).toEqual(expected);
});
