/*
 * Describes one GET without arguments; its `op` call names no response type.
 */
import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

export class ElectricEconomicsApi extends defineApi('ElectricEconomicsApi', '/content', {
  electricEconomicsControllerFind: op('GET', '/v1/electric-economics'),
}) {}
