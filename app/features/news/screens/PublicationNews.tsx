/*
 * Lists the publications that match `newsFilter` and opens the chosen one under the common title
 * for news. The cards compare the point where the finger went down with the point where it was
 * lifted, and pass the press on only if the two are close.
 */
import { useRef } from 'react';
import { type GestureResponderEvent } from 'react-native';

import type { PublicationResponse } from '@/api/content/publicationRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { DetailedCard } from '../publications/DetailedCard';
import { PublicationList } from '../publications/PublicationList';
import { newsFilter } from '../queries';

export function PublicationNewsScreen() {
  const title = useLocale().translations.arvel.titles.news;
  const navigation = useAppNavigation();

  return (
    <FullScreenBackLayout>
      <PublicationList
        isQuiet
        bounces={false}
        showsVerticalScrollIndicator={false}
        filter={newsFilter}
        ListHeaderComponent={<SectionHeading>{title}</SectionHeading>}
        renderItem={({ item }) => (
          <NewsDetailedCard
            data={item}
            onPress={() => navigation.navigate('PublicationDetails', { id: item.id, title })}
          />
        )}
      />
    </FullScreenBackLayout>
  );
}

/** If the finger moves less than this, the touch is a tap. */
const TAP_SLOP = 10;

/** `onPress` is also called after a drag if the list could not scroll. Ignore it then. */
function NewsDetailedCard({ data, onPress }: { data: PublicationResponse; onPress: () => void }) {
  // A ref is enough because the position is never rendered. State would render the card again at
  // every touch.
  const start = useRef<{ pageX: number; pageY: number }>(undefined);

  const handlePress = ({ nativeEvent: end }: GestureResponderEvent) => {
    // Without a recorded start, the end point is compared with itself. The distance is then 0 and
    // the press counts as a tap.
    const { pageX, pageY } = start.current ?? end;
    // Cleared so that a later press cannot be measured from an old position.
    start.current = undefined;
    // The straight distance in both directions: 6 across and 8 down make 10, which is still a tap.
    // Only more than 10 is a drag.
    const hasMoved = Math.hypot(end.pageX - pageX, end.pageY - pageY) > TAP_SLOP;
    if (!hasMoved) onPress();
  };

  return (
    <DetailedCard
      data={data}
      style={sharedLayoutStyles.mt24}
      onPressIn={({ nativeEvent: { pageX, pageY } }) => {
        start.current = { pageX, pageY };
      }}
      onPress={handlePress}
    />
  );
}
