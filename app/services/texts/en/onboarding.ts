/**
 * Fills the four introduction slides and the sign-in prompt that goes with them. The slides are
 * separate keys, not an array, so their order comes from the code that reads them, and the last
 * key is spelled forth. Here buttons is one string, unlike the nested buttons group in lock.
 */
export const onboarding = {
  notToShow: "Don't show again",
  buttons: 'Login',
  continue: 'Continue',
  first: {
    title: 'How to care for your car',
    text: "Useful tips, how-to's and of course all the necessary owner information - manual, digital service book and a service sign-on form. Everything is available in our application",
  },
  second: {
    title: 'Find your own vehicle',
    text: 'Browse through all available combinations of vehicle trims and colors. And when you find the perfect one for you - book it directly through the app',
  },
  third: {
    title: 'Keep up to date',
    text: "Always know what's new and what's hot about ARVEL / LUNARO. All the news, events and special offers are just a swipe away",
  },
  forth: {
    title: 'Stay connected!',
    text: "Don't miss the brand activities on social media and become a part of the ARVEL / LUNARO fan club",
  },
  modal: {
    text: 'Please register or sign-in to personalize you profile, add your car and gain access to all section of the application',
    submitText: 'Login',
    cancelText: 'Later',
  },
};
