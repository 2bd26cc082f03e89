import { useQueryClient } from '@tanstack/react-query';
import type { FieldValues } from 'react-hook-form';

import type { CommunityProfileUpdateDto } from '@/api/community/userRecords';
import { getMyCommunityProfileQueryKey } from '@/features/community/profileQueries';
import { CommunityProfileV3Api } from '@/services/backend/registry/community';
import { extractIdpError } from '@/services/errors/extractIdpError';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';

import { useSetNextSetupAccountStep } from './useSetNextSetupAccountStep';
import { getResponseBody } from '../fields/saveErrors';
import { useRecordForm } from '../fields/useRecordForm';

interface CommunityStep<Values> {
  empty: Values;
  records: readonly (Partial<Values> | undefined)[];
  getUpdate: (values: Values) => CommunityProfileUpdateDto;
}

/** Form of a set-up step that updates the community profile and opens the next step. */
export function useCommunityStep<Values extends FieldValues>({
  getUpdate,
  ...fields
}: CommunityStep<Values>) {
  const { errorBoundary } = useLocale().translations;
  const client = useQueryClient();
  const openNextStep = useSetNextSetupAccountStep();

  return useRecordForm<Values>({
    ...fields,
    save: (values) => CommunityProfileV3Api.communityProfileV3ControllerUpdate(getUpdate(values)),
    onSaved: () => {
      openNextStep();
      void client.invalidateQueries({ queryKey: getMyCommunityProfileQueryKey() });
    },
    onError: (cause, form) => {
      aLogger.warn(new Error('Warning: cannot update community profile', { cause }));
      const message = getFailureText(cause, extractIdpError(getResponseBody(cause)) || errorBoundary.title);
      form.setError('root', { message });
    },
  });
}
