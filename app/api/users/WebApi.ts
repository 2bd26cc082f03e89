/*
 * Declares one GET request for the data of a car report, addressed by id.
 */
import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

export class WebApi extends defineApi('WebApi', '/users', {
  webControllerGetCarReportData: op<[id: string]>('GET', '/v1/web/car-report/data/{id}'),
}) {}
