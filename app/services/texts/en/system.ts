/**
 * Gathers wording shared across the app: navigation, validation, link and camera prompts, and
 * themes. The validation templates differ in how they treat their limit, so the number passed as
 * {0} must suit the sentence. With 10, max says "less than 10" and rules out 10 itself, while
 * maxCount says "must not exceed 10" and allows it. requiredString expects a field name, but
 * requiredArray expects a noun that fits after "at least 1". The camera text lists what the camera
 * is used for, so a new use belongs there too.
 */
export const system = {
  back: 'Back',
  close: 'Close',
  change: 'Change',
  openSettings: 'Open app settings',
  validation: {
    passwordRule: '8 latin characters, 1 uppercase letter, 1 digit',
    invalidMailFormat: 'Invalid mail format',
    invalidPhoneFormat: 'Invalid phone format',
    invalidVinFormat: 'Invalid VIN format',
    invalidMinLengthFormat: 'The number of characters must be at least {0}',
    invalidLengthFormat: 'The value must contain {0} characters',
    invalidMaxLengthFormat: 'The number of characters must be less than {0}',
    requiredString: 'The field {0} is required',
    requiredArray: 'Please, pick at least 1 {0}',
    max: 'The value must be less than {0}',
    invalidStartDate: 'The specified date cannot be later than {0}',
    invalidEndDate: 'The specified date cannot be earlier than {0}',
    maxCount: 'The selected number of elements must not exceed {0}',
    invalidImages: 'The selected images have not been validated',
    limitFiles: 'You can attach a maximum of {0} files',
    invalidLinkFormat: 'Invalid link format',
  },
  input: {
    enterText: 'Enter text...',
  },
  linksGuard: {
    cannotOpen: 'Cannot open this link',
    areYouSure: 'Are you sure you want to follow this link?',
  },
  guards: {
    camera: {
      text: "To post photos and videos in the community, scan QR codes, and add images of your vehicle's documents, the app needs access to the camera",
      button: 'Grant access to camera',
    },
  },
  themeConfig: {
    title: 'Select theme',
    settings: 'Settings theme',
    darkMode: 'Dark theme',
    lightMode: 'Light theme',
    systemMode: 'According to phone settings',
  },
  effectsTheme: {
    style: 'Style theme',
    neon: 'Neon',
    simple: 'No effects',
  },
};
