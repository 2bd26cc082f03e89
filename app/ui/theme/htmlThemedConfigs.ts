import type { ThemeColors } from './appTheme';
import { FontEnum } from './fonts';
import { TextColorEnum } from './textColors';

/** Styles for the HTML renderer. Call it through `useUIKitTheme`, which caches them per theme. */
export function getHTMLThemedConfigs(appTheme: ThemeColors) {
  const color = appTheme[TextColorEnum.Primary];
  const cell = { color, borderColor: appTheme.secondary300, borderStyle: 'solid', borderWidth: 0.6 } as const;
  return {
    baseStyle: { color, fontFamily: FontEnum.Regular, fontSize: 16 },
    tagsStyles: {
      th: cell,
      table: cell,
      td: cell,
      li: { paddingLeft: 5 },
      b: { fontFamily: FontEnum.Bold },
    },
  };
}
