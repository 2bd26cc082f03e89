/*
 * Lays out a publication as a date, a title, an optional picture and a text with tappable links.
 * The content is built once and then wrapped in a plain view or, if `onPress` is given, in a
 * touchable that passes the card's id back.
 */
import { StyleSheet, View } from 'react-native';

import { tryToOpenLink } from '@/navigation/openLink';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { type ImageFile, ResizableImage } from '@/ui/media/images/ResizableImage';
import { ActiveText } from '@/ui/text/ActiveText';
import { IconEnum } from '@/ui/theme/icons';

import { PublicationDate } from './PublicationDate';

interface CommunityCardProps {
  id: string;
  title: string;
  date?: string | null;
  image?: ImageFile | null;
  /** Can contain links. */
  text?: string | null;
  /**
   * Also decides whether the arrow next to the date is shown.
   */
  onPress?: (id: string) => void;
}

/** A publication with its text, for the calendar of events and for the details screen. */
export function CommunityCard({ id, title, date, image, text, onPress }: CommunityCardProps) {
  // The picture brings its own vertical margins. Without it, the text gets a top margin instead,
  // so that it does not stick to the title. A null text is passed on as an empty string. `void`
  // marks the promise of the opened link as deliberately not awaited.
  const content = (
    <>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.mb8]}>
        <PublicationDate date={date} />
        {onPress && <Typography icon={IconEnum.ArrowRight} size={24} style={styles.arrow} />}
      </View>
      <Typography fontWeight={500}>{title}</Typography>
      {!!image && <ResizableImage file={image} contentFit="cover" style={styles.image} />}
      <ActiveText
        text={text ?? ''}
        colorVariant="SecondaryText"
        lineHeight="lh20"
        style={[styles.text, !image && sharedLayoutStyles.mt8]}
        onLinkPress={(url) => void tryToOpenLink(url, 'content')}
      />
    </>
  );

  if (!onPress) return <View>{content}</View>;
  return <StyledTouchableOpacity onPress={() => onPress(id)}>{content}</StyledTouchableOpacity>;
}

const styles = StyleSheet.create({
  arrow: { marginLeft: 'auto' },
  image: { height: 250, marginVertical: 16, borderRadius: 20 },
  text: { marginBottom: 40 },
});
