/*
 * Renders a publication as a tall touchable card: the preview picture, then the date with an
 * arrow, the name and the preview text. It neither fetches nor navigates, so the parent has to
 * supply the record and the press handler.
 */
import { StyleSheet, View } from 'react-native';

import type { PublicationResponse } from '@/api/content/publicationRecords';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { PreviewImage } from './PreviewImage';
import { PublicationDate } from './PublicationDate';

/**
 * Touchable props such as `onPress` are forwarded as they are. `style` is merged last instead, so
 * a parent can override the card's size or background.
 */
type DetailedCardProps = StyledTouchableOpacityProps & { data: PublicationResponse };

/** A large card for the lists of news and offers. Its children are rendered over it. */
export function DetailedCard({ data, style, children, ...touchableProps }: DetailedCardProps) {
  const { commonBGWithShadow } = useThemedStyles();

  return (
    <StyledTouchableOpacity {...touchableProps} style={[styles.card, commonBGWithShadow, style]}>
      <PreviewImage file={data.previewImage} style={styles.image} />
      <View style={styles.texts}>
        <View style={sharedLayoutStyles.rowCenter}>
          <PublicationDate date={data.publishedAt} />
          <Typography icon={IconEnum.ArrowRight} size={20} style={styles.arrow} />
        </View>
        <Typography fontWeight={600}>{data.name}</Typography>
        <Typography size={14} lineHeight="lh20">
          {data.previewText}
        </Typography>
      </View>
      {children}
    </StyledTouchableOpacity>
  );
}

/**
 * A minimum height, because the preview text has no line limit: a long one makes the card grow.
 * The picture repeats the card's radius of 20 on its top corners only, since its lower edge meets
 * the texts.
 */
const styles = StyleSheet.create({
  card: { minHeight: 390, borderRadius: 20 },
  image: { height: 196, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  texts: { gap: 12, padding: 20 },
  arrow: { marginLeft: 'auto' },
});
