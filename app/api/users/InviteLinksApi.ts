/*
 * Declares one secured GET request without arguments under `/users`; its response carries the
 * `code` of an invite link.
 */
import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

export interface InviteLinkResponse {
  code: string;
}

export class InviteLinksApi extends defineApi('InviteLinksApi', '/users', {
  userInviteLinkControllerFindOrCreate: op<[], InviteLinkResponse>('GET', '/v1/invite-links', [], 'secured'),
}) {}
