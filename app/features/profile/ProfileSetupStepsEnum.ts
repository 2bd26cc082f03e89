/** Route parameter `step` of "SetupAccount". */
export enum ProfileSetupStepsEnum {
  PersonalInformation,
  Privacy,
  Recommendations,
}

export const MAX_SETUP_PROFILE_STEP = ProfileSetupStepsEnum.Recommendations;
