/** Steps of the account set-up, as the route "SetupAccount" takes them. */
export enum ProfileSetupStepsEnum {
  PersonalInformation,
  Privacy,
  Recommendations,
}

export const MAX_SETUP_PROFILE_STEP = ProfileSetupStepsEnum.Recommendations;
