/** Values of `code` in the error responses of the backend and the identity service. */
export enum ErrorCodesEnum {
  LoginChallengeAcceptanceFailed = 'login_challenge_acceptance_failed',
  LoginFailed = 'login_failed',
  SignUpFailed = 'sign_up_failed',
  PasswordChangeFailed = 'password_change_failed',
  ProfileChangeFailed = 'profile_change_failed',
  VerificationFailed = 'verification_failed',
  RequiredDataLoadingFailed = 'required_data_loading_failed',
  BadRequest = 'bad_request',
  TooManyRequests = 'too_many_requests',
  MissedRequiredParameters = 'missed_required_parameters',
  ServerError = 'server_error',
  AlreadyExists = 'already_exists',
}
