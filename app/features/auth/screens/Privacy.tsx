import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { WebPage } from '@/ui/webScreens/WebPage';

export function Privacy() {
  const { profile } = useLocale().translations;
  return (
    <FullScreenBackLayout renderTopBar={<ModalTopBar title={profile.privacy} />}>
      <WebPage url={buildConfig.REACT_PRIVACY_POLICY_URL} isBouncing={false} />
    </FullScreenBackLayout>
  );
}
