import { jsonText, op, query } from '@/api/client/operation';

const device = [query('platform'), query('token', 'secret')];
const template = [query('setId'), query('templateId'), query('groupId')];

/**
 * The client's own account in the dealer system. The query contains secrets: markers (`m`), logins (`l`,
 * `nl`), passwords (`p`, `op`, `np`) and tokens.
 */
export const accountOperations = {
  v1AccessTokenGet: op<[m?: string, l?: string, p?: string, ttl?: number]>('GET', '/v1/AccessToken', [
    query('m', 'secret'),
    query('l', 'secret'),
    query('p', 'secret'),
    query('ttl'),
  ]),
  v1AuthGetMarkerGet: op('GET', '/v1/Auth/GetMarker'),
  v1AuthLoginByMarkerGet: op<[marker?: string]>('GET', '/v1/Auth/LoginByMarker', [query('marker', 'secret')]),
  v1AuthLoginByPasswordGet: op<[l?: string, p?: string]>('GET', '/v1/Auth/LoginByPassword', [
    query('l', 'secret'),
    query('p', 'secret'),
  ]),
  v1AuthLoginByPhoneGet: op<[phone?: string]>('GET', '/v1/Auth/LoginByPhone', [query('phone', 'secret')]),
  v1LoginPut: op<[nl?: string]>('PUT', '/v1/Login', [query('nl', 'secret')]),
  v1PasswordPut: op<[op?: string, np?: string, check?: string]>('PUT', '/v1/Password', [
    query('op', 'secret'),
    query('np', 'secret'),
    query('check', 'secret'),
  ]),
  v1RefreshTokenGet: op<[token?: string, ttl?: number]>('GET', '/v1/RefreshToken', [
    query('token', 'secret'),
    query('ttl'),
  ]),
  v1PushNotificationPost: op<[platform?: string, token?: string]>('POST', '/v1/PushNotification', device),
  v1PushNotificationDelete: op<[platform?: string, token?: string]>('DELETE', '/v1/PushNotification', device),
  v1TemplateGet: op<[setId?: number, templateId?: number, groupId?: number]>('GET', '/v1/Template', template),
  v1TemplatePost: op<[setId?: number, templateId?: number, groupId?: number, body?: string]>(
    'POST',
    '/v1/Template',
    [...template, jsonText('body')],
  ),
};
