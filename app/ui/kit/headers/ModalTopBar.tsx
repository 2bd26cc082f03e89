/*
 * Renders the top bar of a modal screen: a close button at the left and, beside it, either the
 * given content or a one-line title. While its screen has the focus, it also applies the status
 * bar style of the theme. It must be rendered inside a screen of a navigator, because
 * `useFocusEffect` depends on one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { navigationRef } from '@/navigation/navigationRef';
import { layoutPadding, MAX_TITLE_SCALE, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface ModalTopBarProps {
  title?: string;
  /** Replaces the title. */
  content?: ReactElement;
  /** Goes back by default. */
  onClose?: () => void;
}

/**
 * A given `onClose` replaces going back, so it has to leave the screen itself if that is wanted.
 */
export function ModalTopBar({ title, content, onClose }: ModalTopBarProps) {
  const { translations } = useLocale();
  const { commonBackgroundWithBorder } = useThemedStyles();
  useThemedStatusBar();

  return (
    <View style={[sharedLayoutStyles.center, styles.bar, commonBackgroundWithBorder]}>
      <StyledTouchableOpacity
        testID="CLOSE_BUTTON"
        accessibilityLabel={translations.common.close}
        hitSlop={UXTapZone}
        style={styles.closeButton}
        onPress={() => (onClose ? onClose() : navigationRef.goBack())}
      >
        <Typography icon={IconEnum.Cross} size={24} />
      </StyledTouchableOpacity>
      {content ?? (
        <Typography
          size={14}
          fontWeight={700}
          textAlign="center"
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_TITLE_SCALE}
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Typography>
      )}
    </View>
  );
}

/** Sets the theme's status bar over a modal screen, whatever the screen below has set. */
function useThemedStatusBar() {
  // `useFocusEffect` runs again whenever its callback changes. Without `useCallback`, each render
  // of the focused bar would clean up and set the style again.
  const { commonStatusBar } = useAppTheme();
  useFocusEffect(
    useCallback(() => {
      // The screen can lose the focus before the delayed call runs. Without this flag, the call
      // would then change the status bar of the next screen.
      let isFocused = true;
      whenIdle(() => {
        if (isFocused) StatusBar.setBarStyle(commonStatusBar, true);
      });
      // Also runs when the theme's style changes. It leaves the theme's style in place and does
      // not restore an earlier one.
      return () => {
        isFocused = false;
        StatusBar.setBarStyle(commonStatusBar);
      };
    }, [commonStatusBar]),
  );
}

/**
 * The close button is positioned absolutely, so it takes no space from the title. The title's 72%
 * leaves 28% of the bar free for the button and the opposite side.
 */
const styles = StyleSheet.create({
  bar: { height: 56, borderBottomWidth: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  closeButton: { position: 'absolute', left: layoutPadding, bottom: 16 },
  title: { width: '72%' },
});
