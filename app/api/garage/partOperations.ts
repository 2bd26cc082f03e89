import { form, op, query } from '@/api/client/operation';

/** Spare parts and cart of the dealer system. The app does not use them: its shop uses the shop service. */
export const partOperations = {
  v1PartInfoAddItemToBasketPost: op<[dealerId?: number, item?: string]>(
    'POST',
    '/v1/PartInfo/AddItemToBasket',
    [query('dealerId'), query('item')],
  ),
  v1PartInfoChangeBasketPut: op<[rowId?: number, qnt?: number]>('PUT', '/v1/PartInfo/ChangeBasket', [
    query('rowId'),
    query('qnt'),
  ]),
  v1PartInfoCreateItemOrderPost: op<[dealerId?: number, notes?: string]>(
    'POST',
    '/v1/PartInfo/CreateItemOrder',
    [query('dealerId'), query('notes')],
  ),
  v1PartInfoCreateItemOrderPublicPost: op<
    [
      data?: string,
      dealerPointId?: number,
      email?: string,
      name?: string,
      notes?: string,
      patronymic?: string,
      phone?: string,
      surname?: string,
    ]
  >('POST', '/v1/PartInfo/CreateItemOrderPublic', [
    form('Data'),
    form('DealerPointId'),
    form('Email'),
    form('Name'),
    form('Notes'),
    form('Patronymic'),
    form('Phone'),
    form('Surname'),
  ]),
  v1PartInfoDeleteItemFromBasketDelete: op<[rowId?: number]>('DELETE', '/v1/PartInfo/DeleteItemFromBasket', [
    query('rowId'),
  ]),
  v1PartInfoGetBasketGet: op('GET', '/v1/PartInfo/GetBasket'),
  v1PartInfoGetDealerDataGet: op<[item?: string, city?: string]>('GET', '/v1/PartInfo/GetDealerData', [
    query('item'),
    query('city'),
  ]),
  v1PartInfoGetItemGroupsGet: op<[matchMyCarsOnly?: boolean]>('GET', '/v1/PartInfo/GetItemGroups', [
    query('matchMyCarsOnly'),
  ]),
  v1PartInfoGetListGet: op<
    [
      items?: string,
      description?: string,
      mode?: number,
      itemGroupId?: number,
      city?: string,
      matchMyCarsOnly?: boolean,
      pageNumber?: number,
      sortMode?: number,
    ]
  >('GET', '/v1/PartInfo/GetList', [
    query('Items'),
    query('Description'),
    query('Mode'),
    query('ItemGroupId'),
    query('City'),
    query('MatchMyCarsOnly'),
    query('PageNumber'),
    query('SortMode'),
  ]),
};
