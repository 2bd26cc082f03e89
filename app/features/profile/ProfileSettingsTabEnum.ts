/** Pages of the profile editor; the route's `initialIndex`. */
export enum ProfileSettingsTabEnum {
  Personal,
  Community,
}
