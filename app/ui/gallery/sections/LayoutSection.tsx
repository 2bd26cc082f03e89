/*
 * Shows the full screen layout three times in small bordered frames: scrolling with its content,
 * with a static picture and a long title, and without effects or the back arrow. The safe area is
 * turned off in each, since a frame in the middle of a page does not touch the edges of the
 * screen.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

const longTitle = 'Запись на техническое обслуживание и ремонт';

export function LayoutSection() {
  // One array serves the three frames. The border colour comes from a hook, so it is joined here
  // and not in the static styles below.
  const frame = [styles.frame, useThemedStyles().secondary300BC];
  return (
    <>
      <GallerySample title="Long picture moves with the body" style={frame}>
        <FullScreenBackLayout title="Сервис" withSafeArea={false} useScrollView>
          {Array.from({ length: 12 }, (_, index) => (
            <Typography key={index} style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.mb16]}>
              Строка {index + 1}
            </Typography>
          ))}
        </FullScreenBackLayout>
      </GallerySample>
      <GallerySample title="Static picture, long title between the arrow and the right slot" style={frame}>
        <FullScreenBackLayout title={longTitle} fixTitleOverflow isBackgroundStaticImage withSafeArea={false}>
          <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center]}>
            <Typography colorVariant="SecondaryText">Содержимое</Typography>
          </View>
        </FullScreenBackLayout>
      </GallerySample>
      <GallerySample title="Without effects and without the arrow" style={frame}>
        <FullScreenBackLayout title="Профиль" isBackHidden useEffectsTheme={false} withSafeArea={false} />
      </GallerySample>
    </>
  );
}

/**
 * The fixed height gives the layout a box to fill in place of a screen, and the hidden overflow
 * cuts its picture at the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { height: 240, borderWidth: 1, borderRadius: 20, overflow: 'hidden' },
});
