/**
 * Defines the fixed string values used in the requests and records of the users service. Each set
 * is a constant object paired with a type of the same name: the object supplies the values at run
 * time, and `ValueOf` derives the type as the union of those values. For `{ Asc: 'asc', Desc:
 * 'desc' }` the type is `'asc' | 'desc'`, so a new entry in the object widens the type by itself.
 * This depends on `as const`; without it the values would widen and the type would be plain
 * `string`. Unlike a TypeScript `enum`, these types also accept the bare literals.
 */
type ValueOf<Values> = Values[keyof Values];

export const AppealHistoryResponseAnswerEnum = {
  ContactedOk: 'contacted_ok',
  NotContacted: 'not_contacted',
  ContactedNotOk: 'contacted_not_ok',
} as const;
export type AppealHistoryResponseAnswerEnum = ValueOf<typeof AppealHistoryResponseAnswerEnum>;
/**
 * The export carries both the object and the type, so the second name works in either role and its
 * values are interchangeable with those of the first.
 */
export { AppealHistoryResponseAnswerEnum as AppealHistoryAnswer };

export const ContestStatusEnum = { Opened: 'opened', Closed: 'closed' } as const;
export type ContestStatusEnum = ValueOf<typeof ContestStatusEnum>;
export { ContestStatusEnum as ContestResponseStatusEnum };

export const ContestControllerFindManySortDateStartEnum = { Asc: 'asc', Desc: 'desc' } as const;
export type ContestControllerFindManySortDateStartEnum = ValueOf<
  typeof ContestControllerFindManySortDateStartEnum
>;
/**
 * Both sort parameters share one set, so an entry added for one is accepted for the other as well.
 */
export { ContestControllerFindManySortDateStartEnum as ContestControllerFindManyVictoriesSortDateStartEnum };

/**
 * Compare with these constants and do not change the case first: `'TelematicsZAV'` in lower case
 * equals no entry.
 */
export const DataPolicyTypeEnum = {
  Privacy: 'privacy',
  Mobile: 'mobile',
  Bonuses: 'bonuses',
  Community: 'community',
  Shop: 'shop',
  TelematicsZav: 'TelematicsZAV',
  MobileLicense: 'mobile_license',
} as const;
export type DataPolicyTypeEnum = ValueOf<typeof DataPolicyTypeEnum>;

export const ProfileUpdateDtoGenderEnum = { Male: 'male', Female: 'female' } as const;
export type ProfileUpdateDtoGenderEnum = ValueOf<typeof ProfileUpdateDtoGenderEnum>;

/** The language of messages from the telematics platform. */
export const TelematicsPayloadDtoLanguageEnum = { Chinese: 'ZH', Russian: 'RU', English: 'EN' } as const;
export type TelematicsPayloadDtoLanguageEnum = ValueOf<typeof TelematicsPayloadDtoLanguageEnum>;

export const AssistantCardProviderEnum = { Vidod: 'vidod', Zirir: 'zirir' } as const;
export type AssistantCardProviderEnum = ValueOf<typeof AssistantCardProviderEnum>;

export const VidodCardResponseTypeCardEnum = { Rsa: 'rsa', Sara: 'sara' } as const;
export type VidodCardResponseTypeCardEnum = ValueOf<typeof VidodCardResponseTypeCardEnum>;

export const UserCertificateStatusEnum = {
  Active: 'active',
  Used: 'used',
  Await: 'await',
  Deactivated: 'deactivated',
} as const;
export type UserCertificateStatusEnum = ValueOf<typeof UserCertificateStatusEnum>;

/**
 * With a single entry the type is just the literal `'user_car'`.
 */
export const UserCertificateEntityEnum = { UserCar: 'user_car' } as const;
export type UserCertificateEntityEnum = ValueOf<typeof UserCertificateEntityEnum>;

export const UserDocumentTypeEnum = {
  Sts: 'sts',
  Osago: 'osago',
  LicenseDriver: 'license_driver',
  Casco: 'casco',
  Pts: 'pts',
} as const;
export type UserDocumentTypeEnum = ValueOf<typeof UserDocumentTypeEnum>;

export const UserJobStatusEnum = {
  InQueue: 'in_queue',
  InProgress: 'in_progress',
  Completed: 'completed',
  /** The service's spelling. */
  Stoped: 'stoped',
} as const;
export type UserJobStatusEnum = ValueOf<typeof UserJobStatusEnum>;

export const UserJobTypeEnum = {
  ActivateTelematics: 'activate_telematics',
  ActivateVidodCard: 'activate_vidod_card',
} as const;
export type UserJobTypeEnum = ValueOf<typeof UserJobTypeEnum>;

/**
 * The outcome of one log entry. The state of the whole job is in `UserJobStatusEnum`.
 */
export const UserJobLogStatusEnum = { Error: 'error', Skip: 'skip', Success: 'success' } as const;
export type UserJobLogStatusEnum = ValueOf<typeof UserJobLogStatusEnum>;
/**
 * The log filter uses the same set as the log entries, so the status of an entry can be passed to
 * the filter unchanged.
 */
export { UserJobLogStatusEnum as UserJobControllerFindManyLogsFilterStatusesEnum };

export const UserPrivilegeCodesResponseVendorEnum = {
  CoffeeStars: 'coffee_stars',
  Pinskiy: 'pinskiy',
  Custom: 'custom',
} as const;
export type UserPrivilegeCodesResponseVendorEnum = ValueOf<typeof UserPrivilegeCodesResponseVendorEnum>;
export { UserPrivilegeCodesResponseVendorEnum as UserPrivilegeControllerFindManyFilterVendorEnum };
