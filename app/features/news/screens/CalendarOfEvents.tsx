import { FlatList } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { CommunityCard } from '../publications/CommunityCard';
import { NoPublications } from '../publications/NoPublications';
import { eventsFilter, usePublicationsQuery } from '../queries';

/** The brands' events. */
export function CalendarOfEvents() {
  const title = useLocale().translations.community.eventsCalendar;
  const navigation = useAppNavigation();
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const events = usePublicationsQuery(eventsFilter);

  return (
    <FullScreenBackLayout useEffectsTheme={false}>
      <FlatList
        contentContainerStyle={paddingBottomHorizontalGrow}
        data={events.data}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={<SectionHeading>{title}</SectionHeading>}
        ListEmptyComponent={<NoPublications query={events} />}
        renderItem={({ item }) => (
          <CommunityCard
            id={item.id}
            title={item.name}
            date={item.publishedAt}
            image={item.previewImage}
            text={item.previewText}
            onPress={(id) => navigation.navigate('PublicationDetails', { id, title })}
          />
        )}
      />
    </FullScreenBackLayout>
  );
}
