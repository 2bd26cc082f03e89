/** Steps of the account set-up, as the route "SetupAccount" takes them. */
export enum ProfileSetupStepsEnum {
  PersonalInformation,
  Privacy,
  Recommendations,
}
