/*
 * Shows who has access to the active car by joining two queries. The first loads the accesses, and
 * their phone numbers are the input of the second, which finds the matching users. Each card
 * receives its access together with the map of users by phone. Pulling down refetches only the
 * accesses; the user query follows when the set of phones changes.
 */
import { keepPreviousData } from '@tanstack/react-query';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { CarNotConnected } from '../lists/CarNotConnected';
import { ZeltoTelematicsListEmpty } from '../lists/ZeltoTelematicsListEmpty';
import { useIdpUsersByPhonesQuery, useZeltoTelematicsSharedAccessQuery } from '../sharing/queries';
import { ZeltoTelematicsShareListItem } from '../sharing/ZeltoTelematicsShareListItem';

export function ZeltoTelematicsShareList() {
  const { shareAccess } = useLocale().translations.telematics;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  // Passing no params makes the editor start a new access. The header button and the button of the
  // empty list share this handler.
  const add = () => navigation.navigate('ZeltoTelematicsShareEdit');

  // `isEnabled` separates a query that cannot run from one that found nothing. When it is false,
  // pulling down requests nothing, and the empty area says that the car is not connected instead
  // of offering to add an access.
  const accesses = useZeltoTelematicsSharedAccessQuery();
  // Using the phone as the key removes duplicates: accesses for A, A and B become `{ A: 'A', B:
  // 'B' }`. Before the accesses have loaded the object is empty, and the user query stays
  // disabled.
  const phones = Object.fromEntries((accesses.data ?? []).map(({ phone }) => [phone, phone]));
  // Keep the previous names while loading new ones. Without names, the cards show phone numbers.
  const people = useIdpUsersByPhonesQuery(phones, {
    enabled: !!accesses.data?.length,
    placeholderData: keepPreviousData,
  });
  // Lets a card find its user by phone without searching an array. A number without a known user
  // simply has no entry, and if two users had the same phone, the later one would replace the
  // earlier.
  const users = Object.fromEntries((people.data ?? []).map((user) => [user.phone, user]));

  // During the first load of the users the list gets no rows, so a loading state appears instead
  // of cards that switch from numbers to names. Once previous data serves as a placeholder,
  // `people.isLoading` stays false and the cards remain while new names load. It is also false
  // after a failed user request, so the accesses are still listed.
  return (
    <FullScreenBackLayout
      testID="SHARE_LIST"
      renderTopBar={
        <HeaderWithBackButton
          text={shareAccess.title}
          rightButtonIcon={IconEnum.Plus16}
          rightButtonLabel={shareAccess.edit.title}
          rightButtonStyleVariant={ButtonStyleVariantEnum.Primary}
          onRightButtonPress={add}
        />
      }
    >
      <FlatList
        contentContainerStyle={paddingBottomHorizontalGrow}
        data={people.isLoading ? [] : accesses.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ZeltoTelematicsShareListItem item={item} users={users} />}
        refreshControl={
          <CustomRefreshControl onRefresh={() => accesses.isEnabled && whileOnline(accesses.refetch())} />
        }
        ListEmptyComponent={
          <QueryView
            query={accesses}
            loading={<ZeltoTelematicsListEmpty isLoading />}
            empty={
              accesses.isEnabled ? (
                <ZeltoTelematicsListEmpty
                  isLoading={people.isLoading}
                  icon={IconEnum.Group}
                  emptyText={shareAccess.list.empty}
                  buttonText={shareAccess.title}
                  onButtonPress={add}
                />
              ) : (
                <CarNotConnected />
              )
            }
          />
        }
      />
    </FullScreenBackLayout>
  );
}
