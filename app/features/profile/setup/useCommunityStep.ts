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

/** The form of a step that writes to the community profile and then moves on. */
export function useCommunityStep<Values extends FieldValues>({
  getUpdate,
  ...fields
}: CommunityStep<Values>) {
  const { errorBoundary } = useLocale().translations;
  const client = useQueryClient();
  const moveOn = useSetNextSetupAccountStep();

  return useRecordForm<Values>({
    ...fields,
    save: (values) => CommunityProfileV3Api.communityProfileV3ControllerUpdate(getUpdate(values)),
    onSaved: () => {
      moveOn();
      void client.invalidateQueries({ queryKey: getMyCommunityProfileQueryKey() });
    },
    onRefused: (cause, form) => {
      aLogger.warn(new Error('Warning: cannot update community profile', { cause }));
      const message = getFailureText(cause, extractIdpError(getResponseBody(cause)) || errorBoundary.title);
      form.setError('root', { message });
    },
  });
}
