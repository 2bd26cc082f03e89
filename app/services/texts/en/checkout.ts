/**
 * Labels the car booking form and its program terms. `termsRules.press` ends with a space so that
 * `familiar` can finish its sentence. The price prompt needs three values, in the order in which
 * they read before "excluding accessories".
 */
export const checkout = {
  title: 'Car booking',
  benefitLabel: 'Choose a pre-order benefit',
  city: 'City',
  dealership: 'Dealership',
  dealershipAddress: 'The address of the dealership',
  confirmButton: 'Continue booking',
  car: 'Vehicle',
  viewConditions: 'View conditions',
  prepaymentAmount: 'Prepayment amount',
  termsRules: {
    titleReferralFile: 'Referral program A-PEOPLE',
    titleBonuseslFile: 'Bonus program rules',
    press: 'By clicking on the button, you agree to the terms ',
    familiar: 'of the referral program',
    activeReferral: 'You are participating in the referral program',
    activeBonuses: 'You are participating in the bonus program',
  },
  pricePrompt: {
    prompt: 'Maximum resale price shown for a {0} {1} {2}, excluding accessories or other services.',
  },
};
