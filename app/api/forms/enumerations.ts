type ValueOf<Values> = Values[keyof Values];

/** Kind of a question; it decides how the question is answered and how a child's `triggerValue` reads. */
export const CustomSurveyQuestionResponseTypeEnum = {
  Checkbox: 'checkbox',
  Radio: 'radio',
  Score: 'score',
  Text: 'text',
} as const;
export type CustomSurveyQuestionResponseTypeEnum = ValueOf<typeof CustomSurveyQuestionResponseTypeEnum>;

export const CustomSurveyResponseTypeEnum = {
  Csi: 'csi',
  Ssi: 'ssi',
  Custom: 'custom',
  Car: 'car',
  Service: 'service',
  Nps: 'nps',
} as const;
export type CustomSurveyResponseTypeEnum = ValueOf<typeof CustomSurveyResponseTypeEnum>;

/** What made a survey open. */
export const CustomSurveyResponseTriggerTypeEnum = {
  Date: 'date',
  AccountAge: 'account_age',
  Bonuses: 'bonuses',
  CountReach: 'count_reach',
  DateReach: 'date_reach',
  EventNotOccur: 'event_not_occur',
  EntityFilter: 'entity_filter',
  Selection: 'selection',
} as const;
export type CustomSurveyResponseTriggerTypeEnum = ValueOf<typeof CustomSurveyResponseTriggerTypeEnum>;

/** Where the user learned of the app. */
export const NpsFormDtoSourcesEnum = {
  OfficialSite: 'official_site',
  Social: 'social',
  DealerCenter: 'dealer_center',
  News: 'news',
  FanClub: 'fan_club',
  Advertising: 'advertising',
  Another: 'another',
} as const;
export type NpsFormDtoSourcesEnum = ValueOf<typeof NpsFormDtoSourcesEnum>;

export const NpsFormDtoFrequencyEnum = {
  EveryDay: 'every_day',
  SomeInWeek: 'some_in_week',
  SomeInMonth: 'some_in_month',
  /** The service spells "never" so. */
  Newer: 'newer',
} as const;
export type NpsFormDtoFrequencyEnum = ValueOf<typeof NpsFormDtoFrequencyEnum>;

/** Functions that the user misses in the app. */
export const NpsFormDtoExpectedFuncEnum = {
  Catalog: 'catalog',
  Shop: 'shop',
  Telematics: 'telematics',
  Concierge: 'concierge',
  HelpRoad: 'help_road',
  Chat: 'chat',
  Another: 'another',
} as const;
export type NpsFormDtoExpectedFuncEnum = ValueOf<typeof NpsFormDtoExpectedFuncEnum>;

/** Kind of a survey in the list of surveys; open surveys carry the same values. */
export const SurveyResponseTypeEnum = {
  Csi: 'csi',
  Ssi: 'ssi',
  Custom: 'custom',
  Car: 'car',
  Service: 'service',
  Nps: 'nps',
} as const;
export type SurveyResponseTypeEnum = ValueOf<typeof SurveyResponseTypeEnum>;
