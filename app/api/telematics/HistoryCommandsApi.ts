import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

import type { TelematicsCommandState } from './unitRecords';

export class HistoryCommandsApi extends defineApi('HistoryCommandsApi', '/telematics', {
  historyCommandControllerGetExecutableCommand: op<[id: string], TelematicsCommandState>(
    'GET',
    '/v1/history-commands/{id}',
    [],
    'secured',
  ),
}) {}
