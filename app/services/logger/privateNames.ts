// Compared in lower case without separators: "refresh_token", "userToken" and "x-session-token" match.
const SECRET =
  /password|passwd|pwd|passcode|^pin|otp$|token|secret|verifier|challenge|authorization|cookie|session|apikey|signature|credential|taskid|paymenturl/;
const PERSONAL =
  /phone|e?mail|username|nickname|(first|last|middle|full|sur)name|patronymic|birth|passport|address|licen[cs]eplate|^vin|vin$|vinnumber|latitude|longitude|^(left|right)?(lat|lon)$/;

export const toPlainName = (name: string): string => name.toLowerCase().replace(/[^a-z]/g, '');

/** Whether a field or parameter with this name contains a secret. */
export const isSecretName = (name: string): boolean => SECRET.test(toPlainName(name));

/** Whether a field or parameter with this name contains personal data. */
export const isPersonalName = (name: string): boolean => PERSONAL.test(toPlainName(name));
