import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ContestResponse } from '@/api/users/contestRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ContestTimerSection } from '../contests/ContestTimerSection';

export const CONTEST_CARD_HEIGHT = 210;

/** A picture is as dark in one theme as in the other, so the texts on it follow none. */
const looks = {
  dark: { textColor: 'white', defaultGround: COLORS.secondary600 },
  light: { textColor: 'black', defaultGround: COLORS.secondary200 },
} as const;

export function HomeContestListItem({ item }: { item: ContestResponse }) {
  const { translations, dateLocale } = useLocale();
  const navigation = useAppNavigation();
  const { textColor, defaultGround } = looks[item.isDarkPreview ? 'dark' : 'light'];
  const namedStyle = lookUp(useThemedStyles(), item.colorVariant) as ViewStyle | undefined;
  const backgroundColor = namedStyle?.backgroundColor ?? defaultGround;

  const { from, by } = translations.contests.date;
  const describe = (word: string, isoDate: string) => {
    const time = Date.parse(isoDate);
    return isValid(time) ? `${word} ${format(time, 'P', { locale: dateLocale })}` : '';
  };
  const period = `${describe(from, item.dateStart)} ${describe(by.toLowerCase(), item.dateEnd)}`.trim();

  return (
    <StyledTouchableOpacity
      testID={`CONTESTS.${item.id}`}
      onPress={() => navigation.navigate('ContestDetail', { id: item.id })}
    >
      <ResizableImage file={item.previewImage} contentFit="cover" style={[styles.card, { backgroundColor }]}>
        <Typography size={18} fontWeight={600} numberOfLines={2} colorVariant={textColor}>
          {item.title}
        </Typography>
        <Typography size={14} colorVariant={textColor}>
          {period}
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

const styles = StyleSheet.create({
  card: { height: CONTEST_CARD_HEIGHT, padding: 16, borderRadius: 20 },
  tags: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    gap: 8,
    marginTop: 12,
    overflow: 'hidden',
  },
});
