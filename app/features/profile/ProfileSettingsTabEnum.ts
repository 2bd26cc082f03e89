/** Route parameter `initialIndex` of "UserProfileEdit". */
export enum ProfileSettingsTabEnum {
  Personal,
  Community,
}
