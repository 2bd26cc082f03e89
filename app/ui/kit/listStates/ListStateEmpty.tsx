/*
 * Shows a centred state in place of a list's items: a small loading animation, or a large icon
 * with a title below it. Both share one padded container, so the switch from loading to empty
 * changes only its content. `listStateLoader` is the loading state as a ready-made element.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import loaderAnimation from '@/assets/animations/loader.json';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { Typography, type TextWeight } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Title, type TitleProps } from '@/ui/text/Title';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface ListStateEmptyProps {
  /**
   * While true, the animation replaces both `icon` and `title`, and screen readers get a progress
   * role with a label.
   */
  loading?: boolean;
  icon?: IconGlyph;
  /**
   * An empty string counts as no title, so no blank line with a margin is left below the icon.
   */
  title?: string;
  titleLevel?: TitleProps['level'];
  titleFontWeight?: TextWeight;
  titleColorVariant?: TextColorName;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Comes last in the style list, so it can override the padding of 32 and the growth.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function ListStateEmpty({
  loading = false,
  icon,
  title,
  titleLevel = 3,
  titleFontWeight = 700,
  titleColorVariant = 'SecondaryText',
  titleStyle,
  containerStyle,
}: ListStateEmptyProps) {
  const { primary400Lottie } = useAppTheme();
  return (
    <View
      accessibilityRole={loading ? 'progressbar' : undefined}
      aria-label={loading ? localizedStrings.screenReader.loading : undefined}
      style={[sharedLayoutStyles.center, styles.container, containerStyle]}
    >
      {loading ? (
        <VectorAnimation
          source={loaderAnimation}
          speed={1.75}
          colorFilters={primary400Lottie}
          style={styles.loader}
        />
      ) : (
        <>
          {icon && <Typography icon={icon} size={120} colorVariant="secondary400" />}
          {!!title && (
            <Title
              level={titleLevel}
              fontWeight={titleFontWeight}
              colorVariant={titleColorVariant}
              textAlign="center"
              style={[sharedLayoutStyles.mt32, titleStyle]}
            >
              {title}
            </Title>
          )}
        </>
      )}
    </View>
  );
}

/**
 * Created once, so each place that renders it passes React the same element. It may stand above
 * `styles`, because the component's body reads them only when it renders.
 */
export const listStateLoader = <ListStateEmpty loading />;

/**
 * `flexGrow` lets the container take the free height of its parent.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, padding: 32 },
  loader: { width: 64, height: 64 },
});
