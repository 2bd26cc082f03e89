/**
 * Gives the lock screen its greetings, PIN prompts and errors; withoutName has no {0}, so it suits
 * a user whose name isn't known.
 */
export const lock = {
  labels: {
    welcome: 'Welcome',
    default: 'Weclome,\n{0}!',
    withoutName: 'Welcome!',
    repeat: 'Repeat a PIN',
    new: 'Create a PIN',
    enter: 'Enter a PIN',
    owner: 'Enter the PIN that opens the app',
  },
  errors: {
    pin: 'Wrong PIN',
    match: "The PINs don't match",
  },
  buttons: {
    repeat: 'Try again',
  },
};
