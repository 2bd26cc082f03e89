import { FilesApi as FilesApiClass } from '@/api/files/FilesApi';

import { createAuthorisedApi } from '../createApi';

export const FilesApi = createAuthorisedApi(FilesApiClass);
