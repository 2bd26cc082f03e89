/** Names under which sign-in credentials are kept on the device. */
export enum AuthServiceEnum {
  LoginByPhone = 'by-phone',
  LoginByDealer = 'by-dealer',
}
