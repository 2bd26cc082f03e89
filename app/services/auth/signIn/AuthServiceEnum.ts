/** Keys of the sign-in credentials saved on the device. */
export enum AuthServiceEnum {
  LoginByPhone = 'by-phone',
  LoginByDealer = 'by-dealer',
}
