/**
 * Covers sign-in, registration, PIN and password texts, with the error messages in two tables.
 * `errors.byCode` is keyed by numeric code and `errors.byLabel` by name; an unlisted key gives
 * undefined in both, so a lookup needs a fallback. Codes '4000001' and '4000004' share one text,
 * and '4000007' has the same words as `alreadyExistsCommon`, so edit such texts together.
 * `policy.text` ends with a space because `policy.button` finishes its sentence, while its `{0}`
 * stands for the name of the button to click. `secForms` is a list of word forms, here with one
 * entry.
 */
export const auth = {
  passwordEntry: 'Password entry',
  tryEnterPIN: 'Try entering your PIN',
  changePin: 'Change PIN',
  enterCodeFromSms: 'Enter the code from the SMS',
  sendCodeAgain: 'Send the code again',
  setNewPin: 'Set a new PIN',
  repeatPin: 'Repeat the PIN',
  youAreSafe: 'Your data is protected',
  successfulSetPin: 'The PIN has been successfully set',
  phoneNumberChange: 'Change phone number',
  successfulChangePhoneNumber: 'Phone number successfully changed',
  emailVerification: 'Email verification',
  emailVerificationText: 'We have sent you an email. Follow the link in it to verify your address',
  autofill: {
    title: 'Authentication needed',
    subtitle: "Proof it's you",
    description: 'You can refuse and enter data manually',
  },
  labels: {
    phone: 'Phone',
    login: 'Login',
    username: 'Nickname',
    password: 'Password',
    repeatPassword: 'Password again',
  },
  policy: {
    text: 'By clicking the "{0}" button, you accept the ',
    button: 'terms of the privacy policy',
  },
  errors: {
    byCode: {
      '4000001': 'Invalid data format',
      '4000004': 'Invalid data format',
      '4000005': 'The password can not be used because the password is too similar to the user identifier',
      '4000006':
        'The provided credentials are invalid, check for spelling mistakes in your password or phone number',
      '4000007': 'The user with the provided data already exists',
      '4060006': 'The recovery code is invalid or has already been used. Please try again',
    },
    byLabel: {
      samePassword: 'The passwords must be the same',
      invalidUsername:
        'The nickname must contain only Latin letters, numbers, dots, dashes and/or underscores',
      usernameNotAvailable: 'The username is already used',
      alreadyExistsCommon: 'The user with the provided data already exists',
      lsLoginFailed:
        'The dealer authentication is failed. Please check for spelling mistakes in your password or login',
      userNotFound: 'Could not find the user with the specified phone number',
      cannotChangeLSPassword: 'Failed to change password in dealer account',
      profileChangeFailed: 'Failed to update profile data',
    },
  },
  login: {
    title: 'Welcome to the A&L universe!',
    sessionEnded: 'Your session has ended. Please sign in again.',
    noAccount: "Don't have a profile?",
    createAccount: 'Create an account',
    login: 'Sign in',
    haveDealerCredentials: 'I have got a login and password from the dealer',
    forgotPassword: 'Forgot your password?',
    recoverAccess: 'Restore access',
    loginByPhone: 'Sign in by phone number',
    didntGetPassword: "Didn't get your password from your dealer?",
    findDealer: 'Look for a dealer',
    howToGetPassword:
      'You can re-obtain data to access your personal account by contacting an official dealer',
    loginByDealerDescription:
      'When handing over the car, the dealer sent you a login and password via SMS to access your personal account',
    loginByDealerHint:
      'After the first successful authorization through the login and password from the dealer, you can sign in using the profile phone number and the same password',
  },
  recoverAccess: {
    title: 'Restore access',
    description:
      'Enter your account phone number. An SMS with a code will be sent to the specified phone number. After successful confirmation, you will be prompted to change your password',
    typeCodeFrom: 'Enter the code from',
    codeSentTo: 'Verification code was sent to',
    code: 'Code',
    resendAfter: 'Resend code in {0}',
    resend: 'Send new code',
    resending: 'Sending the code...',
    secForms: ['second'],
    codeExpired: 'The code is expired, please request a new one',
    error: 'An error occurred while sending SMS with a confirmation code',
    tooManyRequests: 'Re-sending an SMS with a code is possible no earlier than after {0}',
    codeTransport: { sms: 'SMS', email: 'Email' },
  },
  signup: {
    description:
      'To register for the A&L app and community, enter your mobile phone number. To verify the correctness of the data, we will send an SMS with a code to activate your account',
    sendCode: 'Send the code',
    referrerCode: 'Referrer code',
    success: 'Hooray!\nYou have successfully registered!',
    continueSetup: 'Continue setting up your account',
  },
  changePassword: {
    title: 'Change password',
    change: 'Change password',
    description:
      'Please create a new password and enter it twice. When changing your password, if your account is linked to the dealer (you logged in using the username and password from the SMS), we will also change the password there.',
    success: 'The password has been successfully changed!',
  },
};
