/*
 * Draws one prize as a card, with the name in the left half and the picture in the right, and
 * below it a panel with the prize's winners. The panel is pulled up under the card by a negative
 * margin, so that its rounded lower corners seem to continue the card. It lists a few winners
 * itself and leaves the full list to a link when there are more.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ContestPrizeResponse, ContestWinnerResponse } from '@/api/users/contestRecords';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { pluralize } from '@/ui/text/pluralize';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ContestDetailWinnerItem } from './ContestDetailWinnerItem';
import { PrizePicture } from './PrizePicture';
import { WinnersListLink } from './WinnersListLink';

/**
 * Also the overlap of card and winners panel: the panel moves up by 20 and adds the same 20 to its
 * top padding (20 + 16 = 36), so its content starts 16 below the card's edge.
 */
export const CONTEST_PRIZE_ITEM_BORDER_RADIUS = 20;
const CARD_HEIGHT = 110;
/**
 * Up to 5 winners are listed without a link. With 6, the panel shows 5 and adds the link to the
 * full list.
 */
const WINNERS_SHOWN = 5;

interface ContestDetailMainPrizeProps {
  /**
   * May be absent: the card then has no name, shows the default picture and has no winners panel.
   */
  prize?: ContestPrizeResponse;
  isMainPrize?: boolean;
  /**
   * Makes the card touchable, but not the winners panel below it.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ContestDetailMainPrize({
  prize,
  isMainPrize = false,
  onPress,
  style,
}: ContestDetailMainPrizeProps) {
  const { contests } = useLocale().translations;
  const { primary400BG } = useThemedStyles();
  // Without `onPress` the card is a plain `View`, which does not react to touches. The prop is
  // also spread conditionally below, so the `View` does not receive it.
  const Card = onPress ? StyledTouchableOpacity : View;

  return (
    <View style={style}>
      <Card style={[styles.card, primary400BG]} {...(onPress && { onPress })}>
        <View style={styles.half}>
          <View style={[styles.texts, isMainPrize && styles.textsWithTag]}>
            {isMainPrize ? (
              <Tag
                text={contests.prizes.main}
                fontSize={14}
                labelFontWeight={600}
                labelColorVariant="primary400"
                containerStyle={styles.tag}
              />
            ) : (
              <Spacer />
            )}
            <Typography size={20} fontWeight={600} colorVariant="white" numberOfLines={isMainPrize ? 2 : 3}>
              {prize?.name}
            </Typography>
          </View>
        </View>
        <View style={styles.half}>
          {prize?.image ? (
            <ResizableImage file={prize.image} style={sharedLayoutStyles.flex} />
          ) : (
            <PrizePicture height={90} />
          )}
        </View>
      </Card>
      <ContestDetailWinnersSection winners={prize?.winners} />
    </View>
  );
}

function ContestDetailWinnersSection({ winners }: { winners?: ContestWinnerResponse[] | null }) {
  const { contests } = useLocale().translations;
  const { commonBGWithShadow } = useThemedStyles();
  // Covers null, undefined and an empty list. Otherwise an empty panel would stick out below the
  // card.
  if (!winners?.length) return null;

  return (
    <View style={[styles.winners, commonBGWithShadow]}>
      <Typography fontWeight={700}>{pluralize(winners.length, contests.winnersForms)}</Typography>
      {winners.slice(0, WINNERS_SHOWN).map((winner) => (
        <ContestDetailWinnerItem key={winner.id} winner={winner} />
      ))}
      {winners.length > WINNERS_SHOWN && <WinnersListLink winners={winners} />}
    </View>
  );
}

/**
 * The `zIndex` of `card` matters: the panel comes later in the tree and would otherwise be drawn
 * over the lower 20 points of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    // Not `height`: with a large system font the card must grow.
    minHeight: CARD_HEIGHT,
    borderRadius: CONTEST_PRIZE_ITEM_BORDER_RADIUS,
    overflow: 'hidden',
    zIndex: 1,
  },
  half: { flex: 1, justifyContent: 'center' },
  texts: { flex: 1, paddingVertical: 12, paddingLeft: 16, paddingRight: 8 },
  // Smaller padding, because the tag and two lines need the full height.
  textsWithTag: { paddingBottom: 8 },
  tag: { alignSelf: 'flex-start', borderRadius: 8, marginBottom: 8 },
  winners: {
    gap: 16,
    marginTop: -CONTEST_PRIZE_ITEM_BORDER_RADIUS,
    padding: 16,
    paddingTop: CONTEST_PRIZE_ITEM_BORDER_RADIUS + 16,
    borderBottomLeftRadius: CONTEST_PRIZE_ITEM_BORDER_RADIUS,
    borderBottomRightRadius: CONTEST_PRIZE_ITEM_BORDER_RADIUS,
  },
});
