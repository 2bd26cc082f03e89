/*
 * Describes one GET request without arguments that returns app versions as strings; unlike many
 * others, it is not marked 'secured'.
 */
import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

export interface ActualVersionResponse {
  /** For example "4.12.0". */
  version: string;
}

export class AppVersionsApi extends defineApi('AppVersionsApi', '/content', {
  /** Newest first. */
  appVersionControllerFindActualVersions: op<[], ActualVersionResponse[]>(
    'GET',
    '/v1/app-versions/actual-versions',
  ),
}) {}
