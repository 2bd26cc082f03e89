/*
 * Looks up one dealer by its point id in the merged dealer system lists of both brands and shows
 * its name, address, position and contacts. Until the dealer is found, QueryView stands in its
 * place and reflects the state of the two brand queries.
 */
import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { ContactGroup } from '../contacts/contactLinks';
import { DealerContacts } from '../contacts/DealerContacts';
import { useDealersPointsMergedQuery } from '../queries';

/** Shows the contacts of a dealer from the dealer system, of any brand. */
export function GarageDealerInfo() {
  const { arvel: texts } = useLocale().translations;
  const { dealerPointId } = useRouteParams('GarageDealerInfo');
  const points = useDealersPointsMergedQuery();
  const [arvel, lunaro] = points.queries;
  // The route id can be a string, hence the conversion. The merged data grows as each brand loads,
  // so a dealer from the faster list is shown without waiting for the other, even if that one
  // fails.
  const dealer = points.data.find(({ data }) => data.DealerPointId === Number(dealerPointId))?.data;

  return (
    <FullScreenBackLayout title={texts.menu.contacts} useEffectsTheme={false} testID="GARAGE_DEALER_INFO">
      {dealer ? (
        <DealerContacts
          name={dealer.Descr ?? ''}
          address={dealer.Address ?? ''}
          latitude={dealer.MapCoord1}
          longitude={dealer.MapCoord2}
          contacts={getFirstContacts(dealer)}
        />
      ) : (
        <QueryView
          query={arvel}
          needs={[lunaro]}
          loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
          empty={<NothingFound />}
        />
      )}
    </FullScreenBackLayout>
  );
}

/**
 * Takes the first phone and the first email; further entries of the same group are not shown. One
 * of the two is enough for a contact, so a dealer with just an email gives `[{ phone: undefined,
 * email }]`. With neither, or without a contact list, the result is null instead of an entry with
 * no content.
 */
function getFirstContacts({ DealerContactList: contacts }: LSDealerPoint) {
  const findFirst = (group: ContactGroup) => contacts?.find(({ GroupId }) => GroupId === group)?.Info;
  const phone = findFirst(ContactGroup.Phone);
  const email = findFirst(ContactGroup.Email);
  return phone || email ? [{ phone, email }] : null;
}
