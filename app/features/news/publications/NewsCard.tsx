/*
 * Shows a news item as a small card with a picture, a title of up to three lines and a date. With
 * `onClick` it is a touchable that tracks its own pressed state, and without it a plain view with
 * the same content. Whether it is disabled or loading is up to the parent.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { getTileShape } from '@/ui/kit/cards/getTileShape';
import type { ImageFile } from '@/ui/media/images/ResizableImage';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { PreviewImage } from './PreviewImage';
import { PublicationDate } from './PublicationDate';

/**
 * The card does not apply this width itself. It is exported for the carousel that lays the cards
 * out.
 */
export const NEWS_CARD_WIDTH = 260;

export interface NewsCardProps {
  name: string;
  previewImage?: ImageFile | null;
  publishedAt?: string | null;
  /** Without it, the card is not pressable, so that its parent can be. */
  onClick?: () => void;
  isDisabled?: boolean;
  /** Ignores taps, but does not look disabled. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function NewsCard({
  name,
  previewImage,
  publishedAt,
  onClick,
  isDisabled = false,
  isLoading = false,
  style,
}: NewsCardProps) {
  const { altBackground, secondary300BG } = useThemedStyles();
  // Stands in for the usual fading on touch, which `activeOpacity={1}` turns off: the flag picks
  // the background colour.
  const [isPressed, setIsPressed] = useState(false);
  // Disabled is checked along with pressed, so that a card disabled in the middle of a press does
  // not keep the pressed colour.
  const cardStyle = [
    styles.card,
    isPressed && !isDisabled ? secondary300BG : altBackground,
    isDisabled && uiKitSharedStyles.opacity50,
    style,
  ];
  const content = (
    <>
      <PreviewImage file={previewImage} style={styles.image} />
      <Typography size={14} fontWeight={700} numberOfLines={3} style={styles.name}>
        {name}
      </Typography>
      <PublicationDate date={publishedAt} size={10} />
    </>
  );

  if (!onClick) return <View style={cardStyle}>{content}</View>;
  return (
    <StyledTouchableOpacity
      activeOpacity={1}
      aria-busy={isLoading}
      disabled={isDisabled}
      style={cardStyle}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={() => {
        // Checked here and not through `disabled`, so the card still reacts visibly to a touch
        // while the tap itself does nothing.
        if (!isLoading) onClick();
      }}
    >
      {content}
    </StyledTouchableOpacity>
  );
}

/**
 * The name takes up the free height, which keeps the date at the bottom under both short and long
 * titles.
 */
const styles = StyleSheet.create({
  card: { ...getTileShape(210), flexGrow: 1, gap: 8, padding: 12 },
  image: { height: 114, borderRadius: 12 },
  name: { flexGrow: 1 },
});
