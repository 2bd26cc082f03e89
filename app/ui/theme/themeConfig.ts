export enum ThemeConfigEnum {
  Light = 'Light',
  Dark = 'Dark',
  /** Follows the device. */
  System = 'System',
}

/** The order is that of the brand picker. */
export enum BrandConfigEnum {
  Arvel = 'ARVEL',
  Lunaro = 'LUNARO',
  /** Uses the themes of the first brand. */
  Tavrin = 'TAVRIN',
}

/** Only "Neon" has pictures and styles. The last three are reserved and never offered. */
export enum EffectsThemeConfigEnum {
  Default = 'Default',
  Neon = 'Neon',
  Christmas = 'Christmas',
  WomanDay = 'WomanDay',
  ChineseNewYear = 'ChineseNewYear',
}

/**
 * The user's appearance settings, as stored. A stored value may come from an older or newer version and be missing in
 * its enum; the selection of the theme handles that.
 */
export interface AppThemeConfig {
  currentTheme: ThemeConfigEnum;
  setTheme: (theme: ThemeConfigEnum) => void;
  currentBrand: BrandConfigEnum;
  setBrand: (brand: BrandConfigEnum) => void;
  currentEffectsTheme: EffectsThemeConfigEnum;
  setEffectsTheme: (effectsTheme: EffectsThemeConfigEnum) => void;
}
