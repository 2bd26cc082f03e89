/**
 * Explains that a car must be selected or lacks support.
 */
export const carPicker = {
  pickCarIsNeeded: 'You need to select a car',
  carBrandNotAvailable: 'This functionality is not supported by this model.',
};
