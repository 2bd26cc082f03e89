import type { IconEnum } from '@/ui/theme/icons';

/** Names of colours of the theme. */
export type LampColor = 'red300' | 'warning' | 'danger' | 'green200' | 'primary500' | 'PrimaryText';

type LampTexts = [name: string, description: string];

/** One lamp of the instrument cluster. Both languages stand in one row, so they cannot fall out of step. */
export interface Lamp {
  icon: keyof typeof IconEnum;
  /** In place of the colour of its group. */
  color?: LampColor;
  en: LampTexts;
  ru: LampTexts;
}

/** The closing advice of the fault lamps. */
export const atOnce = {
  en: 'Contact an authorised dealer’s service station at once.',
  ru: 'Немедленно обратитесь на сервисную станцию официального дилера.',
};

export const soon = {
  en: 'Have the car checked at an authorised dealer’s service station at the first opportunity.',
  ru: 'При первой возможности проверьте автомобиль на сервисной станции официального дилера.',
};
