import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

export interface ActualVersionResponse {
  /** Numbers joined by dots. */
  version: string;
}

export class AppVersionsApi extends defineApi('AppVersionsApi', '/content', {
  /** The newest version first. */
  appVersionControllerFindActualVersions: op<[], ActualVersionResponse[]>(
    'GET',
    '/v1/app-versions/actual-versions',
  ),
}) {}
