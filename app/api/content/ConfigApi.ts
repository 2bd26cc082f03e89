import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

/** The remote app configuration. Each service that uses it defines the type of its own keys. */
export class ConfigApi extends defineApi('ConfigApi', '/content', {
  configControllerFind: op<[], Record<string, unknown>>('GET', '/v1/config'),
}) {}
