import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type {
  SecurityObjectSupportFormDto,
  SendCommandDto,
  SentCommand,
  TelematicsCommandState,
  TelematicsLocation,
  TelematicsProfile,
  TelematicsStatus,
} from './unitRecords';

export class SecurityObjectsApi extends defineApi('SecurityObjectsApi', '/telematics', {
  securityObjectControllerFind: op<[vin: string], TelematicsProfile>(
    'GET',
    '/v1/security-objects/by-vin/{vin}',
    [],
    'secured',
  ),
  securityObjectControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    { data?: TelematicsProfile[] | null }
  >('GET', '/v1/security-objects', [query('page[take]'), query('page[skip]')], 'secured'),
  securityObjectControllerGetAvailableCommands: op<[id: string], SendCommandDto[]>(
    'GET',
    '/v1/security-objects/{id}/available-commands',
    [],
    'secured',
  ),
  securityObjectControllerGetExecutingCommands: op<[id: string], TelematicsCommandState[]>(
    'GET',
    '/v1/security-objects/{id}/executing-commands',
    [],
    'secured',
  ),
  securityObjectControllerGetLocation: op<[id: string], TelematicsLocation>(
    'GET',
    '/v1/security-objects/{id}/location',
    [],
    'secured',
  ),
  securityObjectControllerGetSimBalance: op<[id: string]>(
    'GET',
    '/v1/security-objects/{id}/sim/balance',
    [],
    'secured',
  ),
  securityObjectControllerGetSimBalanceRefill: op<[id: string, amount: number]>(
    'GET',
    '/v1/security-objects/{id}/sim-balance-refill',
    [query('amount', 'required')],
    'secured',
  ),
  securityObjectControllerGetSimTariff: op<[id: string]>(
    'GET',
    '/v1/security-objects/{id}/sim-tariff',
    [],
    'secured',
  ),
  securityObjectControllerGetStatuses: op<[id: string], TelematicsStatus[]>(
    'GET',
    '/v1/security-objects/{id}/statuses',
    [],
    'secured',
  ),
  securityObjectControllerRefreshSimBalance: op<[id: string]>(
    'GET',
    '/v1/security-objects/{id}/sim/balance/refresh',
    [],
    'secured',
  ),
  /** If the request fails, `message` is a message code. */
  securityObjectControllerSendCommand: op<[id: string, sendCommandDto: SendCommandDto], SentCommand>(
    'POST',
    '/v1/security-objects/{id}/send-command',
    [json('sendCommandDto', 'required')],
    'secured',
  ),
  securityObjectControllerSupportForm: op<
    [id: string, securityObjectSupportFormDto: SecurityObjectSupportFormDto]
  >(
    'POST',
    '/v1/security-objects/{id}/support-form',
    [json('securityObjectSupportFormDto', 'required')],
    'secured',
  ),
}) {}
