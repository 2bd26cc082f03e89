import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type {
  ChangeLanguageDto,
  CreateAccountDto,
  CustomerConfigDto,
  CustomerConfigResponse,
  UnbindVehicleDto,
  ZeltoAccount,
  ZeltoReply,
  ZeltoUserToken,
} from './zeltoAccountRecords';

export class ZeltoTelematicsAccountApi extends defineApi('ZeltoTelematicsAccountApi', '/telematics', {
  /** If the response has no `tUserId`, no account was created. */
  zeltoAccountControllerActivate: op<[createAccountDto: CreateAccountDto], ZeltoReply<ZeltoAccount>>(
    'POST',
    '/v1/zelto/account',
    [json('createAccountDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerChangeLanguage: op<[changeLanguageDto: ChangeLanguageDto], ZeltoReply>(
    'PATCH',
    '/v1/zelto/account/language',
    [json('changeLanguageDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerChangePassword: op<[unbindVehicleDto: UnbindVehicleDto], ZeltoReply>(
    'PATCH',
    '/v1/zelto/account/password',
    [json('unbindVehicleDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerChangePhone: op<[changePhoneDto: { phone: string }]>(
    'PATCH',
    '/v1/zelto/account/phone',
    [json('changePhoneDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerCreateOrUpdCustomerConfig: op<[customerConfigDto: CustomerConfigDto]>(
    'POST',
    '/v1/zelto/account/config',
    [json('customerConfigDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerGetConfigTelematicsUser: op<[], CustomerConfigResponse>(
    'GET',
    '/v1/zelto/account/config',
    [],
    'secured',
  ),
  zeltoAccountControllerGetInfoTelematicsUser: op<[], ZeltoAccount>(
    'GET',
    '/v1/zelto/account',
    [],
    'secured',
  ),
  /** Renews `token`. Without a token, creates the first one. */
  zeltoAccountControllerGetUserToken: op<[loginDto: { token?: string }], ZeltoReply<ZeltoUserToken>>(
    'POST',
    '/v1/zelto/account/login',
    [json('loginDto', 'required')],
    'secured',
  ),
  zeltoAccountControllerLogout: op('POST', '/v1/zelto/account/logout', [], 'secured'),
}) {}
