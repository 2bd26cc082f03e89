/*
 * Lists the prizes of a contest: the first as a large card with its winners, the others as rows of
 * text with a link to their winners.
 */
import { StyleSheet, View } from 'react-native';

import type { ContestPrizeResponse } from '@/api/users/contestRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ContestDetailMainPrize } from './ContestDetailMainPrize';
import { WinnersListLink } from './WinnersListLink';

export function ContestDetailPrizeSection({ prizes }: { prizes?: ContestPrizeResponse[] | null }) {
  if (!prizes) return null;
  // The order of the array decides which prize gets the card. It is marked as the main prize only
  // if others follow: a single prize leaves `others` empty and gets no tag.
  const [first, ...others] = prizes;

  return (
    <View style={sharedLayoutStyles.gap16}>
      <ContestDetailMainPrize prize={first} isMainPrize={others.length > 0} />
      {others.map(({ id, name, description, winners }) => (
        <View key={id} style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap16]}>
          <View style={sharedLayoutStyles.flex}>
            <Typography size={20} fontWeight={600}>
              {name}
            </Typography>
            {!!description && <Typography fontWeight={600}>{description}</Typography>}
          </View>
          {!!winners?.length && <WinnersListLink winners={winners} style={styles.link} />}
        </View>
      ))}
    </View>
  );
}

/**
 * Keeps a long link text from squeezing the name and description beside it.
 */
const styles = StyleSheet.create({ link: { maxWidth: '42%' } });
