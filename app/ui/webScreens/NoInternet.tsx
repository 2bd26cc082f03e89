import { type RouteProp, useRoute } from '@react-navigation/native';

import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { IconEnum } from '@/ui/theme/icons';

import type { UiRouteParams } from './routeParams';

export function NoInternet() {
  const { translations } = useLocale();
  const { params } = useRoute<RouteProp<UiRouteParams, 'NoInternet'>>();
  return (
    <FullScreenBackLayout testID="NO_INTERNET">
      <ListStateEmpty
        icon={IconEnum.Sadface}
        title={params?.title || translations.connection.notConnection}
      />
    </FullScreenBackLayout>
  );
}
