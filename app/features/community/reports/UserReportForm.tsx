import { Controller, useForm } from 'react-hook-form';

import type { CommunityProfileReportDto } from '@/api/community/userRecords';
import { minLengthValidationRule, requestReasonValidation } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { FormField } from '@/ui/kit/forms/FormField';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useSend } from '@/ui/kit/requests/useSend';

import { useCommunityProfileReasonsQuery } from '../memberQueries';
import { ReportSheet } from './ReportSheet';

const MIN_COMMENT_LENGTH = 5;

interface UserReportFormProps {
  onSubmit: (complaint: CommunityProfileReportDto) => Promise<void>;
}

export function UserReportForm({ onSubmit }: UserReportFormProps) {
  const { about, community } = useLocale().translations;
  const reasons = useCommunityProfileReasonsQuery();
  const { send, isSending } = useSend(onSubmit);
  const { control, formState, handleSubmit } = useForm<CommunityProfileReportDto>({
    mode: 'onChange',
    defaultValues: { reasonId: '', description: '' },
  });

  return (
    <QueryView query={reasons} loading={listStateLoader} isCompact>
      {({ data: options }) => (
        <ReportSheet prompt={community.report.userReport}>
          <Controller
            control={control}
            name="reasonId"
            rules={requestReasonValidation}
            render={({ field: { value, onChange } }) => (
              <RadioGroup
                options={options}
                valueField="id"
                labelField="name"
                value={value}
                onChange={onChange}
              />
            )}
          />
          <FormField
            hasStar
            control={control}
            name="description"
            rules={minLengthValidationRule(MIN_COMMENT_LENGTH)}
            label={about.comment}
            component={(field) => <Textarea {...field} />}
          />
          <TypographicButton
            isDisabled={!formState.isValid}
            isLoading={isSending}
            style={sharedLayoutStyles.mt8}
            onClick={() => void handleSubmit((complaint) => send(complaint))()}
          >
            {community.report.submit}
          </TypographicButton>
        </ReportSheet>
      )}
    </QueryView>
  );
}
