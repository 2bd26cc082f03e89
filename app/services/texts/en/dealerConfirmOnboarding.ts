/**
 * Asks the user to confirm the assigned dealer, or to choose one if none is assigned. Failing to
 * load the dealer and failing to change it have separate messages.
 */
export const dealerConfirmOnboarding = {
  title: 'Is this your dealer?',
  description:
    "Confirm the dealership that will be assigned to you. If it doesn't suit you, choose another one",
  changeLaterHint: 'If necessary, you can change the selected dealer in the "Garage" section',
  notAssignedTitle: 'Choose your dealer',
  notAssignedDescription: 'No dealership is assigned to you yet. Choose the dealer you will contact',
  chooseDealer: 'Choose dealer',
  changeError: 'Failed to change the dealer',
  savedToast: 'Dealer choice saved',
  loadErrorTitle: 'Failed to load your dealer',
  loadErrorDescription: 'Check your internet connection and try again',
};
