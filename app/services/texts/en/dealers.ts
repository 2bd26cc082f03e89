/**
 * Labels dealer ratings, selection and hours. In `workTime.open` the opening time comes before the
 * closing time.
 */
export const dealers = {
  details: {
    csi: 'Service',
    ssi: 'Sales',
    rating: 'Rating',
    workTime: 'Work time',
  },
  picker: {
    pickedDealer: 'Selected dealer',
    pressToPickDealer: 'Press to pick a dealer',
    pickDealer: 'Pick a dealer',
  },
  workTime: {
    open: 'Open from {0} to {1}',
    dayOff: 'Day off',
  },
};
