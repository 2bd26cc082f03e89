import { header, op, query } from '@/api/client/operation';

import type { LSCommandReply } from './clientRecords';
import type { LSDealerPoint, LSMarketingAction } from './dealerRecords';

export const dealerOperations = {
  v1DealerChangeDealerPut: op<[dealerpointId?: number], LSCommandReply>('PUT', '/v1/Dealer/ChangeDealer', [
    query('dealerpointId'),
  ]),
  /**
   * `brand` is the brand name of the dealer system. `mode` 1 returns all dealers of the brand, 2 only those
   * that accept bookings from the maintenance calculator.
   */
  v1DealerGetListGet: op<[brand?: string, mode?: number], LSDealerPoint[]>('GET', '/v1/Dealer/GetList', [
    query('brand'),
    query('mode'),
  ]),
  v1DealerGetMarketingActionsGet: op<[], LSMarketingAction[]>('GET', '/v1/Dealer/GetMarketingActions'),
  /** Promotions of any dealer. Here `brand` is the app's brand name. */
  v1DealerGetMarketingActionsHMACGet: op<
    [brand?: string, tenantId?: string | number | null, dealerpointId?: number],
    LSMarketingAction[]
  >('GET', '/v1/Dealer/GetMarketingActionsHMAC', [
    query('brand'),
    header('tenantId'),
    query('dealerpointId'),
  ]),
  v1ContactsAddClientContactPost: op<[gid: number, info: string]>('POST', '/v1/Contacts/AddClientContact', [
    query('gid', 'required'),
    query('info', 'required', 'secret'),
  ]),
  v1ContactsAddContactPersonPost: op<
    [surname: string, name: string, phone: string, email: string, middleName?: string]
  >('POST', '/v1/Contacts/AddContactPerson', [
    query('surname', 'required', 'secret'),
    query('name', 'required', 'secret'),
    query('phone', 'required', 'secret'),
    query('email', 'required', 'secret'),
    query('middleName', 'secret'),
  ]),
  v1ContactsChangeClientContactStatePut: op<[cid?: number]>('PUT', '/v1/Contacts/ChangeClientContactState', [
    query('cid'),
  ]),
  v1ContactsDeleteClientContactDelete: op<[cid?: number]>('DELETE', '/v1/Contacts/DeleteClientContact', [
    query('cid'),
  ]),
  v1ContactsDeleteContactPersonDelete: op<[contactPersonId?: number]>(
    'DELETE',
    '/v1/Contacts/DeleteContactPerson',
    [query('contactPersonId')],
  ),
  v1ContactsGetClientContactListGet: op('GET', '/v1/Contacts/GetClientContactList'),
  v1ContactsGetContactPersonsGet: op('GET', '/v1/Contacts/GetContactPersons'),
  v1ContactsGetDealerContactsGet: op('GET', '/v1/Contacts/GetDealerContacts'),
  v1ContactsGetDistributorContactsGet: op('GET', '/v1/Contacts/GetDistributorContacts'),
};
