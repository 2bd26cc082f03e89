export enum ThemeConfigEnum {
  Light = 'Light',
  Dark = 'Dark',
  /** As the device. */
  System = 'System',
}

/** The brand picker lists the brands in this order. */
export enum BrandConfigEnum {
  Arvel = 'ARVEL',
  Lunaro = 'LUNARO',
  /** Wears the themes of the first brand. */
  Tavrin = 'TAVRIN',
}

/** Only "Neon" has pictures and styles; the last three are reserved and never offered. */
export enum EffectsThemeConfigEnum {
  Default = 'Default',
  Neon = 'Neon',
  Christmas = 'Christmas',
  WomanDay = 'WomanDay',
  ChineseNewYear = 'ChineseNewYear',
}

/**
 * The user's choices of appearance. They are published as stored: a text outside its enumeration can
 * come from an older or newer version, and the choice of the theme copes with it.
 */
export interface AppThemeConfig {
  currentTheme: ThemeConfigEnum;
  setTheme: (theme: ThemeConfigEnum) => void;
  currentBrand: BrandConfigEnum;
  setBrand: (brand: BrandConfigEnum) => void;
  currentEffectsTheme: EffectsThemeConfigEnum;
  setEffectsTheme: (effectsTheme: EffectsThemeConfigEnum) => void;
}
