/**
 * Words the list and details of certificates. The two descriptions belong to different stages:
 * `descriptionActivate` asks for activation first, and `descriptionUse` tells how to pay with the
 * certificate at the dealer.
 */
export const certificates = {
  title: 'My certificates',
  none: 'You have no certificates yet',
  activate: 'Activate certificate',
  descriptionUse: "Sign up for a dealer's service and provide the number of this certificate when paying",
  descriptionActivate: "Activate the certificate to sign up for the dealer's service and use it",
  validTo: 'Validity period',
  articleProduct: 'Article Product',
  info: 'Certificate information',
  selectCar:
    'Select a car from your Garage for which maintenance will be available according to the certificate',
  signUpTo: 'Sign up for TI',
  owner: 'Owner',
  nominal: 'Nominal',
};
