/*
 * Shows the details of the tariff whose id comes from the route. The hook returns both the query,
 * which drives the loading state, and the detail found for that id.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { TariffPage } from '../tariffs/TariffPage';
import { useZavozTelematicsTariffDetail } from '../tariffs/useTariffs';
import { ZavozTelematicsTariffDetailItem } from '../tariffs/ZavozTelematicsTariffDetailItem';

export function ZavozTelematicsTariffDetailScreen() {
  const { common } = useLocale().translations;
  const { tariffId } = useRouteParams('ZavozTariffDetail');
  // The query can succeed without containing this tariff, so emptiness is judged by tariffDetail
  // and not by the query data. An unknown id therefore ends in the nothing-found text.
  const { tariffDetail, query } = useZavozTelematicsTariffDetail(tariffId);

  return (
    <TariffPage title={tariffDetail?.name} testID="ZAVOZ_TARIFF_DETAIL">
      <QueryView
        query={query}
        isEmpty={() => !tariffDetail}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
        empty={<Empty text={common.nothingFound} containerStyle={sharedLayoutStyles.flex} />}
      >
        {() => <ZavozTelematicsTariffDetailItem tariffDetail={tariffDetail} />}
      </QueryView>
    </TariffPage>
  );
}
