import type { IconEnum } from '@/ui/theme/icons';

/** Colour names of the theme. */
export type LampColor = 'red300' | 'warning' | 'danger' | 'green200' | 'primary500' | 'PrimaryText';

type LampTexts = [name: string, description: string];

/** A warning lamp of the dashboard. Both languages are in one object, so that they stay in sync. */
export interface Lamp {
  icon: keyof typeof IconEnum;
  /** Overrides the colour of the group. */
  color?: LampColor;
  en: LampTexts;
  ru: LampTexts;
}

/** Last sentence in the description of faults. */
export const contactDealerNow = {
  en: 'Contact an authorised dealer’s service station at once.',
  ru: 'Немедленно обратитесь на сервисную станцию официального дилера.',
};

export const contactDealerSoon = {
  en: 'Have the car checked at an authorised dealer’s service station at the first opportunity.',
  ru: 'При первой возможности проверьте автомобиль на сервисной станции официального дилера.',
};
