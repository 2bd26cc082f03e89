import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

/** The remote app configuration. What its keys hold is known to the services that read them. */
export class ConfigApi extends defineApi('ConfigApi', '/content', {
  configControllerFind: op<[], Record<string, unknown>>('GET', '/v1/config'),
}) {}
