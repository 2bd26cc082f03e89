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

/** Prefix of the keys of all document lists. */
export const getDocumentsQueryKey = () => [usersEnum.documentsAll];

export const useUserDocumentsQuery = (take: number, skip: number, carId?: string) =>
  useQuery({
    queryKey: [...getDocumentsQueryKey(), carId, take, skip],
    queryFn: async () => readPage(await UserDocumentsApi.userDocumentControllerFindMany(take, skip, carId)),
  });

export const createDocument = (document: UserDocumentCreateDto) =>
  makeOnce<unknown>(
    () => UserDocumentsApi.userDocumentControllerCreate(document),
    // No response: find the document by its photos, whose ids are unique to it.
    async () =>
      readPage(await UserDocumentsApi.userDocumentControllerFindMany()).data.find(({ images }) =>
        images.some(({ id }) => document.files.includes(id)),
      ),
  );

/** Deletions can run in parallel. Each shows its own error. */
export function useDeleteDocument() {
  const showError = useErrorToast();
  return useMutation({
    mutationFn: (id: string) => UserDocumentsApi.userDocumentControllerDelete(id),
    onError: (failure) => showError(getFailureText(failure)),
    onSettled: (_response, _failure, _id, _result, { client }) =>
      refreshQueries(client, [getDocumentsQueryKey()]),
  }).mutate;
}
