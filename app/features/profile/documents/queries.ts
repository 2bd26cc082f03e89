import { useMutation, useQuery } from '@tanstack/react-query';

import type { UserDocumentCreateDto } from '@/api/users/documentRecords';
import { UserDocumentsApi } from '@/services/backend/registry/users';
import { getFailureText } from '@/services/errors/getFailureText';
import { makeOnce } from '@/services/query/makeOnce';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readPage } from '@/services/query/responses';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

export enum usersEnum {
  documentsAll = 'documents/all',
}

/** Begins the key of every list, filtered or not. */
export const getDocumentsQueryKey = () => [usersEnum.documentsAll];

export const useUserDocumentsQuery = (take: number, skip: number, carId?: string) =>
  useQuery({
    queryKey: [...getDocumentsQueryKey(), carId, take, skip],
    queryFn: async () => readPage(await UserDocumentsApi.userDocumentControllerFindMany(take, skip, carId)),
  });

export const createDocument = (document: UserDocumentCreateDto) =>
  makeOnce<unknown>(
    () => UserDocumentsApi.userDocumentControllerCreate(document),
    // Its photos were uploaded for this document alone.
    async () =>
      readPage(await UserDocumentsApi.userDocumentControllerFindMany()).data.find(({ images }) =>
        images.some(({ id }) => document.files.includes(id)),
      ),
  );

/** Several deletions may be on their way at once; each tells its own failure. */
export function useDeleteDocument() {
  const showError = useErrorToast();
  return useMutation({
    mutationFn: (id: string) => UserDocumentsApi.userDocumentControllerDelete(id),
    onError: (failure) => showError(getFailureText(failure)),
    onSettled: (_answer, _failure, _id, _result, { client }) =>
      refreshQueries(client, [getDocumentsQueryKey()]),
  }).mutate;
}
