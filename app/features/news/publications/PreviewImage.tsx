/*
 * Chooses between a publication's picture, cropped to cover its frame, and a centred logo on the
 * same background. The frame has no height of its own for the logo case, so callers set the size
 * through `style`, which is applied last.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { AppLogo } from '@/ui/media/artwork/AppLogo';
import { type ImageFile, ResizableImage } from '@/ui/media/images/ResizableImage';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface PreviewImageProps {
  file: ImageFile | null | undefined;
  style: StyleProp<ViewStyle>;
}

/** Shows the app's logo if the publication has no picture. */
export function PreviewImage({ file, style }: PreviewImageProps) {
  const { secondary500 } = useAppTheme();
  const { secondary300BG } = useThemedStyles();

  // The logo below is `aria-hidden`, as it tells a screen reader nothing about the publication.
  if (file) return <ResizableImage file={file} contentFit="cover" style={[secondary300BG, style]} />;
  return (
    <View aria-hidden style={[sharedLayoutStyles.center, secondary300BG, style]}>
      <AppLogo color={secondary500} width={160} />
    </View>
  );
}
