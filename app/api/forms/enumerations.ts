/**
 * Defines the string values used by surveys and the app rating form. Each constant object has a
 * type of the same name, which `ValueOf` builds from the object's values, so adding a property
 * extends both. `as const` keeps the exact strings; without it the types would be plain `string`.
 */
type ValueOf<Values> = Values[keyof Values];

/** The type of a question. The format of its answer and of its children's `triggerValue` depend on it. */
export const CustomSurveyQuestionResponseTypeEnum = {
  Checkbox: 'checkbox',
  Radio: 'radio',
  Score: 'score',
  Text: 'text',
} as const;
export type CustomSurveyQuestionResponseTypeEnum = ValueOf<typeof CustomSurveyQuestionResponseTypeEnum>;

/**
 * The type of open surveys and of a survey read by id. Closed surveys use
 * `SurveyResponseTypeEnum`, whose values are the same.
 */
export const CustomSurveyResponseTypeEnum = {
  Csi: 'csi',
  Ssi: 'ssi',
  Custom: 'custom',
  Car: 'car',
  Service: 'service',
  Nps: 'nps',
} as const;
export type CustomSurveyResponseTypeEnum = ValueOf<typeof CustomSurveyResponseTypeEnum>;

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

/**
 * A rating form carries an array of these, so a user can name several sources.
 */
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

/**
 * A rating form carries exactly one of these.
 */
export const NpsFormDtoFrequencyEnum = {
  EveryDay: 'every_day',
  SomeInWeek: 'some_in_week',
  SomeInMonth: 'some_in_month',
  /** "newer" is the service's spelling of "never". */
  Newer: 'newer',
} as const;
export type NpsFormDtoFrequencyEnum = ValueOf<typeof NpsFormDtoFrequencyEnum>;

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

/**
 * The type of closed surveys. Its union equals that of `CustomSurveyResponseTypeEnum`, so values
 * can pass between the two. Adding a value to one object only would break assignments in one
 * direction.
 */
export const SurveyResponseTypeEnum = {
  Csi: 'csi',
  Ssi: 'ssi',
  Custom: 'custom',
  Car: 'car',
  Service: 'service',
  Nps: 'nps',
} as const;
export type SurveyResponseTypeEnum = ValueOf<typeof SurveyResponseTypeEnum>;
