/*
 * Lists the publications that match `offersFilter` under a heading and a row of tag chips. Each
 * card has a badge with the name of its first tag, and the badge has another colour for purchase
 * offers. A tap opens the details under the common title for offers, not the name of the offer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PublicationResponse, PublicationTagResponse } from '@/api/content/publicationRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ChipTabs } from '../publications/ChipTabs';
import { DetailedCard } from '../publications/DetailedCard';
import { PublicationList } from '../publications/PublicationList';
import { offersFilter, usePublicationTagsQuery } from '../queries';

/** Offers for new cars can only be recognized by this tag name. */
const PURCHASE_TAG = 'Покупка';

export function Offers() {
  // Undefined until the tags arrive. The list does not wait for them, because only the header uses
  // them.
  const { data: tags } = usePublicationTagsQuery();

  return (
    <FullScreenBackLayout>
      <PublicationList
        bounces={false}
        showsVerticalScrollIndicator={false}
        filter={offersFilter}
        ListHeaderComponent={<HeaderOffers tags={tags} />}
        renderItem={({ item }) => <OfferDetailedCard data={item} />}
      />
    </FullScreenBackLayout>
  );
}

/** The chips do not filter the list. A tap only changes their own look. */
function HeaderOffers({ tags }: { tags: PublicationTagResponse[] | undefined }) {
  const { titles } = useLocale().translations.arvel;
  const [selection, setSelection] = useState<PublicationTagResponse | PublicationTagResponse[] | undefined>(
    tags,
  );

  return (
    <View style={sharedLayoutStyles.mb24}>
      <SectionHeading>{titles.offers}</SectionHeading>
      <ChipTabs
        tabs={tags}
        labelField="name"
        valueField="id"
        value={selection}
        style={sharedLayoutStyles.forceFullWidth}
        onChange={setSelection}
      />
    </View>
  );
}

function OfferDetailedCard({ data }: { data: PublicationResponse }) {
  const title = useLocale().translations.arvel.titles.offers;
  const navigation = useAppNavigation();
  const { primary400BG } = useThemedStyles();
  // Only the first tag counts. If `Покупка` is the second tag of an offer, the badge shows the
  // first one and keeps its normal colour.
  const tagName = data.tags?.[0]?.name;

  // The later style wins in a style array, so `primary400BG` has to follow `styles.badge` to
  // replace its background. For other tags the entry is `false`, which React Native skips.
  return (
    <DetailedCard
      data={data}
      style={sharedLayoutStyles.mb24}
      onPress={() => navigation.navigate('PublicationDetails', { id: data.id, title })}
    >
      <View style={[sharedLayoutStyles.center, styles.badge, tagName === PURCHASE_TAG && primary400BG]}>
        <Typography size={14} fontWeight={700} colorVariant="white" numberOfLines={1}>
          {tagName}
        </Typography>
      </View>
    </DetailedCard>
  );
}

/**
 * The badge lies over the upper right corner of the card. Its radius of 14 is half of the height
 * of 28, which makes the ends round. The width follows the tag name from 89 up to 80% of the
 * parent, and `numberOfLines={1}` cuts off a longer name.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    height: 28,
    minWidth: 89,
    maxWidth: '80%',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: COLORS.secondary700,
  },
});
