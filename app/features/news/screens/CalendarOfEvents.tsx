/*
 * Lists the publications that match `eventsFilter` as cards under one heading. A tap on a card
 * passes its id to the `PublicationDetails` route together with the heading text, which that
 * screen then shows in its top bar instead of the publication's name.
 */
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';

import { CommunityCard } from '../publications/CommunityCard';
import { PublicationList } from '../publications/PublicationList';
import { eventsFilter } from '../queries';

export function CalendarOfEvents() {
  // Hooks cannot run inside `renderItem`, so the text is read here and captured by the callback.
  const title = useLocale().translations.community.eventsCalendar;
  const navigation = useAppNavigation();

  return (
    <FullScreenBackLayout useEffectsTheme={false}>
      <PublicationList
        filter={eventsFilter}
        ListHeaderComponent={<SectionHeading>{title}</SectionHeading>}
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
