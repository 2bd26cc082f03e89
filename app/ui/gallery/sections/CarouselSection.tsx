/*
 * Shows two carousels: full-width picture cards with pagination, and narrow cards with their own
 * gesture disabled. The first reports its current card and the last pressed item into state, and
 * the sample's title displays both.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { API_URL } from '@/services/config/environment';
import { layoutPadding, screenWidth } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { Carousel } from '@/ui/media/carousel/Carousel';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

/**
 * Each name is both the caption and part of the picture's address, where encodeURIComponent is
 * needed because the letters are not ASCII.
 */
const cars = ['Первая', 'Вторая', 'Третья', 'Четвёртая'];

export function CarouselSection() {
  const themedStyles = useThemedStyles();
  // Zero-based, so the title adds one: index 2 reads as card 3.
  const [index, setIndex] = useState(0);
  // Holds the pressed item itself, which is a string here because the data is a list of strings.
  const [pressed, setPressed] = useState('');

  return (
    <>
      <GallerySample title={`Whole cards with dots: card ${index + 1}, pressed ${pressed || 'none'}`}>
        <Carousel
          data={cars}
          paginate
          renderItem={({ item }) => (
            <ResizableImage
              file={`${API_URL}/images/700x400/${encodeURIComponent(item)}.svg`}
              style={styles.card}
            >
              <Typography size={20} fontWeight={600} color="#293038" style={styles.caption}>
                {item}
              </Typography>
            </ResizableImage>
          )}
          style={styles.wide}
          onChange={setIndex}
          onPressItem={setPressed}
        />
      </GallerySample>
      <GallerySample title="Narrow cards without gestures of their own">
        <Carousel
          cardWidth={120}
          cardSpacing={8}
          data={Array.from({ length: 8 }, (_, number) => ({ number }))}
          disabledGesture
          itemContainerStyle={[styles.narrow, themedStyles.altBackground]}
          renderItem={({ item }) => <Typography>{item.index + 1}</Typography>}
          style={styles.wide}
        />
      </GallerySample>
    </>
  );
}

/**
 * The wide style spans the screen and shifts left by the layout padding, which cancels the padding
 * of the page around it. It relies on the parent being inset by that same amount; otherwise the
 * carousel would sit off the edge. The caption is positioned absolutely, so it overlays the
 * picture without taking up height.
 */
const styles = StyleSheet.create({
  wide: { width: screenWidth, marginLeft: -layoutPadding },
  card: { height: 200, borderRadius: 34 },
  caption: { position: 'absolute', left: 24, top: 20 },
  narrow: { height: 80, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
});
