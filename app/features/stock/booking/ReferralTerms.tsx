import { openDocument } from '@/features/service/documents/openDocument';
import { useCarDocumentQuery } from '@/features/service/documents/useCarDocumentQuery';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { API_URL } from '@/services/config/environment';
import { AppConfigKeyEnum } from '@/services/constants/appConfig';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { ElementWithLoader } from '@/ui/kit/basics/ElementWithLoader';
import { Typography } from '@/ui/kit/basics/Typography';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { PressableRun } from '@/ui/text/PressableRun';

const FORMAT = 'pdf';

export function ReferralTerms() {
  const { press, familiar, titleReferralFile: filename } = useLocale().translations.checkout.termsRules;
  const showError = useErrorToast();
  const uri = useAppConfigQuery().data?.[AppConfigKeyEnum.ShopReferralTerms] ?? '';
  const { refetch, isFetching } = useCarDocumentQuery({
    basePath: `${API_URL}/files`,
    uri,
    filename,
    format: FORMAT,
  });

  const open = async () => {
    const { data: file, error: cause } = await refetch();
    if (cause) aLogger.error(new Error('File referral terms fetch error', { cause }));
    // After an error, `data` may still contain an earlier download.
    if (file) await openDocument(file, FORMAT);
    else showError(getFailureText(cause));
  };

  return (
    <ElementWithLoader isLoading={isFetching}>
      <Typography size={14}>
        {press}
        <PressableRun onPress={() => void open()}>{familiar}</PressableRun>
      </Typography>
    </ElementWithLoader>
  );
}
