import type { ActionSheetOptions } from '@expo/react-native-action-sheet';
import { createContext, useContext } from 'react';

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

/** Resolves to the id of the chosen entry, or to undefined when the user cancels. */
export type ShowActionSheet = <Id extends string>(
  entries: readonly ActionSheetEntry<Id>[],
) => Promise<Id | undefined>;

export const ActionSheetContext = createContext<(options: ActionSheetOptions) => Promise<number | undefined>>(
  async () => undefined,
);

/** Opens a sheet with the given entries and a "Cancel" button. */
export function useActionSheet(): ShowActionSheet {
  const choose = useContext(ActionSheetContext);
  const { translations } = useLocale();
  const appTheme = useAppTheme();
  const safeAreaStyles = useSafeAreaStyles();

  return async (entries) => {
    const index = await choose({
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
    });
    return entries[index ?? entries.length]?.id;
  };
}
