import { DealerContacts } from '@/features/dealers/contacts/DealerContacts';
import { useRudeDealershipsQuery } from '@/features/stock/queries/dealershipQueries';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithSafeArea } from '@/ui/kit/buttons/ButtonWithSafeArea';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { NothingFound } from '@/ui/kit/listStates/NothingFound';
import { QueryView } from '@/ui/kit/requests/QueryView';

/** Contacts of the dealership where a car is booked. */
export function ShopDealerInfo() {
  const { contacts: title } = useLocale().translations.arvel.menu;
  const { id, name, address, brand } = useRouteParams('ShopDealerInfo');
  const query = useRudeDealershipsQuery(brand.data.name.toUpperCase());
  const dealership = query.data?.find((candidate) => String(candidate.id) === String(id));

  return (
    <FullScreenBackLayout testID="SHOP_DEALER_INFO" title={dealership && title}>
      {dealership ? (
        <DealerContacts
          name={name}
          address={address}
          latitude={dealership.address?.latitude}
          longitude={dealership.address?.longitude}
          contacts={dealership.contacts}
        />
      ) : (
        <QueryView query={query} loading={listStateLoader} empty={<NoDealership />} />
      )}
    </FullScreenBackLayout>
  );
}

function NoDealership() {
  const { common } = useLocale().translations;
  const { close } = useSafeNavigation();
  return (
    <>
      <NothingFound />
      <ButtonWithSafeArea style={sharedLayoutStyles.marginHorizontal} onClick={close}>
        {common.back}
      </ButtonWithSafeArea>
    </>
  );
}
