/**
 * Names the parties a user can write to, from the app developers to the online shop, with a hint
 * above the choice.
 */
export const support = {
  title: 'Contact support',
  writeToDevelopers: 'Contact the app developers',
  contactDealer: 'Contact dealer',
  contactZelto: 'Contact the manufacturer',
  contactZavoz: 'Zavoz telematics support',
  contactZAV: 'ZAV telematics support',
  contactShop: 'Online shop support',
  hint: 'Choose who you would like to contact',
};
