/*
 * Draws a contest as a card for the home page, with the preview picture as background and the
 * title, period, tags and timer on top. One flag of the contest selects text colour, gradient
 * colour and gradient opacity as a set, so they have to be tuned together. A tap on the card opens
 * the contest's detail page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ContestResponse } from '@/api/users/contestRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { getHexOpacity } from '@/services/utils/colors';
import { lookUp } from '@/services/utils/lookUp';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ContestTimerSection } from '../contests/ContestTimerSection';
import { useContestDates } from '../contests/useContestDates';

/**
 * The placeholder shown while the contests load has this height too.
 */
export const CONTEST_CARD_HEIGHT = 210;

/** Not from the theme, because the pictures are the same in all themes. */
const looks = {
  dark: { textColor: 'white', background: COLORS.secondary800, opacity: 75 },
  light: { textColor: 'black', background: COLORS.secondary100, opacity: 92 },
} as const;

export function HomeContestListItem({ item }: { item: ContestResponse }) {
  const { formatPeriod } = useContestDates();
  const navigation = useAppNavigation();
  // A missing `isDarkPreview` counts as light: black text on a gradient that starts at an opacity
  // of 92.
  const { textColor, background, opacity } = looks[item.isDarkPreview ? 'dark' : 'light'];
  // `colorVariant` is data from the response and may name no style of the theme, so the result can
  // be undefined.
  const namedStyle = lookUp(useThemedStyles(), item.colorVariant) as ViewStyle | undefined;
  // This fill lies behind the picture. The gradient keeps using `background`, so a named style
  // does not change the contrast of the texts.
  const backgroundColor = namedStyle?.backgroundColor ?? background;

  // The gradient comes before the texts, because later siblings are drawn on top. It is
  // horizontal, since both `y` are 0: full strength up to 25% of the width, then fading until 85%,
  // which leaves the right side of the picture clear.
  return (
    <StyledTouchableOpacity
      testID={`CONTESTS.${item.id}`}
      style={sharedLayoutStyles.flexGrow}
      onPress={() => navigation.navigate('ContestDetail', { id: item.id })}
    >
      <ResizableImage file={item.previewImage} contentFit="cover" style={[styles.card, { backgroundColor }]}>
        {/* The gradient keeps the texts readable on any picture. */}
        <LinearGradient
          colors={[getHexOpacity(background, opacity), getHexOpacity(background, 0)]}
          start={{ x: 0.25, y: 0 }}
          end={{ x: 0.85, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
        <Typography size={18} fontWeight={600} numberOfLines={2} colorVariant={textColor}>
          {item.title}
        </Typography>
        <Typography size={14} colorVariant={textColor}>
          {formatPeriod(item, 'P')}
        </Typography>
        <View style={styles.tags}>
          {item.tags?.map((tag, index) => (
            <Tag key={index} text={tag} fontSize={12} colorVariant="primary400BG" labelColorVariant="white" />
          ))}
        </View>
        <ContestTimerSection item={item} textColorVariant={textColor} />
      </ResizableImage>
    </StyledTouchableOpacity>
  );
}

/**
 * `tags` grows into the free height and so pushes the timer to the bottom, even without tags.
 * `alignContent` keeps wrapped rows together at the top. In `card`, the values after the spread
 * win over those of the tile shape.
 */
const styles = StyleSheet.create({
  card: { ...getTileShape(CONTEST_CARD_HEIGHT), flexGrow: 1, padding: 16 },
  tags: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 8,
    marginTop: 12,
    overflow: 'hidden',
  },
});
