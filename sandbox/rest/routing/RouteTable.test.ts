/** @jest-environment node */
import { RouteTable } from './RouteTable';

/**
 * The placeholder route comes before the literal "list" on purpose: the first case below passes
 * only if the table sorts its routes.
 */
const table = new RouteTable(
  ['/users/v1/cars/{id}', '/users/v1/cars/list', '/users/v1/{kind}/list', '/users/v1/files/{id}.pdf'].map(
    (path) => ({ method: 'GET', path }),
  ),
);

// The encoded slash shows that the path is split before it is decoded.
it.each([
  ['/users/v1/cars/list', '/users/v1/cars/list', {}],
  ['/users/v1/cars/17', '/users/v1/cars/{id}', { id: '17' }],
  ['/users/v1/cars/a%2Fb%20c', '/users/v1/cars/{id}', { id: 'a/b c' }],
  ['/users/v1/bikes/list', '/users/v1/{kind}/list', { kind: 'bikes' }],
  ['/users/v1/files/7.pdf', '/users/v1/files/{id}.pdf', { id: '7' }],
])('%s matches %s', (address, path, params) => {
  expect(table.find('GET', address)).toEqual({ route: { method: 'GET', path }, params });
});

// In turn: a wrong method, an empty value for a placeholder, and one segment too many.
it.each([
  ['POST', '/users/v1/cars/17'],
  ['GET', '/users/v1/cars/'],
  ['GET', '/users/v1/cars/17/more'],
])('%s %s matches no route', (method, address) => {
  expect(table.find(method, address)).toBeNull();
});
