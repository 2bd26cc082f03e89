/**
 * Defines the string values used in content requests and records, as constant objects paired with
 * types. `ValueOf` takes the union of an object's property values, so `{ Asc: 'asc', Desc: 'desc'
 * } as const` becomes `'asc' | 'desc'`. Without `as const` the values would widen to `string`, and
 * the types would accept any text. An object and its type can share a name because TypeScript
 * keeps values and types apart; only the object exists at run time.
 */
type ValueOf<Values> = Values[keyof Values];

/**
 * Used both as the filter of the story list and as the `position` of a story.
 */
export const StoriesResponsePositionEnum = {
  MainHeader: 'mainHeader',
  MainSpecialOffers: 'mainSpecialOffers',
  CommunityHeader: 'communityHeader',
  CommunityFeedHeader: 'communityFeedHeader',
  GarageHeader: 'garageHeader',
  GarageMiddle: 'garageMiddle',
  ShopTop: 'shopTop',
  ProfileHeader: 'profileHeader',
  ProfileMiddle: 'profileMiddle',
} as const;
export type StoriesResponsePositionEnum = ValueOf<typeof StoriesResponsePositionEnum>;

/** The last three are text colours of the theme, the others colours of the palette. */
export const StoriesResponseTextColorEnum = {
  Primary100: 'primary100',
  Primary200: 'primary200',
  Primary300: 'primary300',
  Primary400: 'primary400',
  Primary500: 'primary500',
  Green200: 'green200',
  Red100: 'red100',
  Red200: 'red200',
  Red300: 'red300',
  Secondary200: 'secondary200',
  Secondary300: 'secondary300',
  Secondary400: 'secondary400',
  Secondary500: 'secondary500',
  Secondary600: 'secondary600',
  White: 'white',
  Black: 'black',
  PrimaryText: 'PrimaryText',
  SecondaryText: 'SecondaryText',
  AlternativeText: 'AlternativeText',
} as const;
export type StoriesResponseTextColorEnum = ValueOf<typeof StoriesResponseTextColorEnum>;

/**
 * Each alias exports the object together with its type. The names stay interchangeable, and a
 * value added to the original appears under its aliases too.
 */
export {
  StoriesResponsePositionEnum as StoryResponsePositionEnum,
  StoriesResponsePositionEnum as StoryControllerFindManyFilterPositionEnum,
  StoriesResponseTextColorEnum as StoryResponseTextColorEnum,
};

/** Sections of the app that can be closed for maintenance work. */
export const TechWorkResponseEntitiesEnum = {
  News: 'news',
  Community: 'community',
  Garage: 'garage',
  Shop: 'shop',
  Profile: 'profile',
  CarsStock: 'cars_stock',
} as const;
export type TechWorkResponseEntitiesEnum = ValueOf<typeof TechWorkResponseEntitiesEnum>;

export const PublicationControllerFindManyFilterTypeEnum = {
  New: 'new',
  Event: 'event',
  Offer: 'offer',
} as const;
export type PublicationControllerFindManyFilterTypeEnum = ValueOf<
  typeof PublicationControllerFindManyFilterTypeEnum
>;

/**
 * With a single property, the derived type is the literal `'zez'`, so the compiler rejects any
 * other string.
 */
export const CheckCodeResponseTypeEnum = { Zez: 'zez' } as const;
export type CheckCodeResponseTypeEnum = ValueOf<typeof CheckCodeResponseTypeEnum>;

/**
 * `None` is the string `'none'`, which is truthy; compare with it explicitly.
 */
export const MaintenanceOperationResponseTypeEnum = {
  Check: 'check',
  Replace: 'replace',
  None: 'none',
} as const;
export type MaintenanceOperationResponseTypeEnum = ValueOf<typeof MaintenanceOperationResponseTypeEnum>;

export const CarFeatureControllerFindManySortSortEnum = { Asc: 'asc', Desc: 'desc' } as const;
export type CarFeatureControllerFindManySortSortEnum = ValueOf<
  typeof CarFeatureControllerFindManySortSortEnum
>;
/**
 * The same object and type under a second name, so changing the sort directions affects both.
 */
export { CarFeatureControllerFindManySortSortEnum as CarFeatureControllerFindManySortCreatedAtEnum };
