import { useState } from 'react';

import { CommunityPostReportDtoReasonEnum } from '@/api/community/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { useSend } from '@/ui/kit/requests/useSend';

import { ReportSheet } from './ReportSheet';

export interface ReportFormProps {
  /** Translated name of the reported thing: "post", "comment". */
  instance: string;
  onSubmit: (reason: CommunityPostReportDtoReasonEnum) => Promise<void>;
}

export function ReportForm({ instance, onSubmit }: ReportFormProps) {
  const { translations } = useLocale();
  const { report } = translations.community;
  const { send, isSending } = useSend(onSubmit);
  const [reason, setReason] = useState<CommunityPostReportDtoReasonEnum>(
    CommunityPostReportDtoReasonEnum.Spam,
  );
  const options = Object.values(CommunityPostReportDtoReasonEnum).map((value) => ({
    value,
    label: report.reasons[value],
  }));

  return (
    <ReportSheet prompt={translations.formatString(report.text, instance)}>
      <RadioGroup options={options} value={reason} onChange={setReason} />
      <TypographicButton isLoading={isSending} onClick={() => void send(reason)}>
        {report.submit}
      </TypographicButton>
    </ReportSheet>
  );
}
