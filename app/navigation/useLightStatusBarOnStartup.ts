import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';

import { useAppTheme } from '@/ui/theme/useAppTheme';

import { waitForStatusBarInit } from './gates';

/** For full screens in the brand's colour: a light status bar while they are in front, and not before the cover is gone. */
export function useLightStatusBarOnStartup(): void {
  const { commonStatusBar } = useAppTheme();

  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      void waitForStatusBarInit().then(() => {
        if (isFocused) StatusBar.setBarStyle('light-content', true);
      });
      return () => {
        isFocused = false;
        StatusBar.setBarStyle(commonStatusBar, true);
      };
    }, [commonStatusBar]),
  );
}
