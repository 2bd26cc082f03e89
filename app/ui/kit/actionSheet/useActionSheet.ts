import { useActionSheet as useLibrarySheet } from '@expo/react-native-action-sheet';
import { Platform } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FontEnum } from '@/ui/theme/fonts';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface ActionSheetEntry<Id extends string> {
  id: Id;
  text: string;
  isDestructive?: boolean;
}

/** Gives the id of the chosen entry, nothing when the user cancels. */
export type ShowActionSheet = <Id extends string>(
  entries: readonly ActionSheetEntry<Id>[],
) => Promise<Id | undefined>;

/** A sheet with the given entries and "Cancel" below them. */
export function useActionSheet(): ShowActionSheet {
  const { showActionSheetWithOptions } = useLibrarySheet();
  const { translations } = useLocale();
  const appTheme = useAppTheme();
  const safeAreaStyles = useSafeAreaStyles();

  return (entries) =>
    new Promise((resolve) => {
      showActionSheetWithOptions(
        {
          options: [...entries.map(({ text }) => text), translations.common.cancel],
          cancelButtonIndex: entries.length,
          destructiveButtonIndex: entries.flatMap(({ isDestructive }, index) => (isDestructive ? index : [])),
          destructiveColor: appTheme.red300,
          cancelButtonTintColor: appTheme[TextColorEnum.Secondary],
          textStyle: { color: appTheme[TextColorEnum.Primary], fontFamily: FontEnum.Regular },
          containerStyle: {
            ...safeAreaStyles.paddingBottom,
            paddingTop: 16,
            borderTopLeftRadius: 16,
            borderTopRightRadius: 16,
            backgroundColor: appTheme.commonBackground,
          },
          userInterfaceStyle: appTheme.isLight ? 'light' : 'dark',
          // Keeps the browser's keyboard focus inside the sheet.
          useModal: Platform.OS === 'web',
        },
        (index) => resolve(entries[index ?? entries.length]?.id),
      );
    });
}
