import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';

import { whenUnblocked } from '@/platform/uiBlockers';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * A light status bar for full screens in the brand's colour, while focused and only after the start-up cover is gone.
 */
export function useLightStatusBarOnStartup(): void {
  const { commonStatusBar } = useAppTheme();

  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      void whenUnblocked('start').then(() => {
        if (isFocused) StatusBar.setBarStyle('light-content', true);
      });
      return () => {
        isFocused = false;
        StatusBar.setBarStyle(commonStatusBar, true);
      };
    }, [commonStatusBar]),
  );
}
