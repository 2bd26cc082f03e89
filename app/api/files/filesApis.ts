/*
 * Lists the API classes of the files service, currently just one.
 */
import { FilesApi } from './FilesApi';

export const filesApis = [FilesApi];
