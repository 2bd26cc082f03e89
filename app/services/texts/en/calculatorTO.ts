/**
 * Guides the user through a maintenance estimate and booking in seven steps. `stepTitles` and the
 * step objects below it follow the same order, so moving a step means changing both. The array
 * counts from 0 but the user counts from 1: "Step 3/7" belongs to `stepTitles[2]`, "Select a
 * service center", and to `dealerStep`. A VIN that is not recognized leads to choosing the model
 * by hand. The cost is worded as a starting price and the time as a wish, since the dealer settles
 * both later.
 */
export const calculatorTO = {
  title: 'Maintenance calculator',
  step: 'Step {0}/{1}',
  stepTitles: [
    'Select your vehicle',
    'Enter vehicle details',
    'Select a service center',
    'Cost estimation',
    'Contact details',
    'Select the preliminary desired date and time of the service',
    'Confirm booking details',
  ],
  modelsStep: {
    title: 'You can enter the VIN number of your car, or select vehicle from the list below',
    vinPlaceholder: 'VIN of your vehicle',
    vinHint: 'You can specify the last 6 digits',
    vinError: 'Failed to identify the vehicle by VIN. Please select a model manually',
  },
  typeStep: {
    version: 'Equipment',
    usageYears: 'Vehicle age in years (from the year of manufacture of the vehicle)',
    mileage: 'Mileage (km)',
    chooseType: 'Select the type of maintenance',
  },
  dealerStep: {
    dealerCost: 'Cost at this dealer',
    noPrice: 'Price not given',
    noPriceTitle: 'This dealer gives no price for this maintenance',
    noPriceText: 'Please choose another dealer.',
  },
  costStep: {
    mainWork: 'Maintenance work',
    mainParts: 'Main parts for maintenance',
    auxiliaryWork: 'Additional work by mileage or by car age (Check the cost at the service center)',
    totalCost: 'Total maintenance cost is from',
    costCouldDiffer: 'The final cost will be agreed with you upon arrival at the dealership',
  },
  contactsStep: {
    agree: 'I agree to further communication',
  },
  scheduleStep: {
    noTimes: 'No free time on this day',
    hint: 'We are not yet able to show the time available for recording. Therefore, the time you choose is the desired one.',
  },
  confirmationStep: {
    toType: 'Maintenance type',
    car: 'Vehicle',
    dealer: 'Dealer point',
    price: 'Maintenance cost',
    phone: 'Your phone number',
    date: 'Date and time',
  },
};
