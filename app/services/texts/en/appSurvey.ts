/**
 * Supplies the words of the app survey, from the invitation through the questions to the success
 * and error messages. `questionPrefix` begins a sentence that the entries '0' to '9' of
 * `rangeQuestions` finish, for example "How would you rate" with "the app's design?". Those
 * entries therefore start in lower case, bring their own question mark and need a space at the
 * join. The entry `first` is a full question and reads wrongly after the prefix. JavaScript lists
 * integer-like keys in ascending order before the others, so a loop over the object reaches
 * `first` last, wherever it is written.
 */
export const appSurvey = {
  surveyTitle: 'User experience survey',
  title: 'Rate the A&L app',
  text: 'Please answer a few questions about your experience with our app and receive bonus points. Your feedback will help us get better.\n\n* Accrual of bonus points is available only once a week',
  questionPrefix: 'How would you rate',
  submit: 'Complete the survey',
  availableSurveys: 'Available surveys',
  sent: 'Sent {0}',
  take: 'Take',
  survey: 'Survey',
  descriptions: {
    first:
      "How satisfied are you with the current features of the app? If you have no experience with any of the features, just don't move the slider.",
    second:
      "Thank you for your feedback on the current functionality of the app! Before you go, we'd like to know exactly how you got to know the app and how often you use it",
  },
  badFeedback: {
    question: 'Please tell us exactly what should we be working on?',
    textLabel: 'Leave a comment in the box below',
  },
  rangeQuestions: {
    '0': "the app's design?",
    '1': 'the speed and stability of the app?',
    '2': 'the registration and authorization process?',
    '3': 'our dealer communication features - callback function, test drive and service appointments?',
    '4': 'the online vehicle marketplace?',
    '5': 'the «Community» section?',
    '6': 'the map - dealers, fuel stations, parking lots?',
    '7': 'the News, Promotions & Events section?',
    '8': 'your experience with «My Documents» (driver license, insurance)?',
    '9': 'the «My Garage» section?',
    first: 'How likely are you to recommend the A&L app to fellow ARVEL / LUNARO owners?',
  },
  sourceQuestion: {
    question: 'How did you hear about the A&L app?',
    options: {
      site: 'Official ARVEL / LUNARO website',
      social: 'Social media',
      dealer: 'Your local dealership',
      news: 'News websites',
      fanClub: 'Fan Club ARVEL / LUNARO',
      commercial: 'Advertisement',
      other: 'Other sources',
    },
  },
  frequencyQuestion: {
    question: 'How often do you use the A&L application?',
    options: {
      daily: 'Every day',
      weekly: 'Several times a week',
      monthly: 'Several times a month',
      never: 'I never use it',
    },
  },
  expectationQuestion: {
    question: 'What future features of the A&L app are you anticipating the most?',
    options: {
      shop: 'ARVEL / LUNARO Accessories Store',
      telematics: 'Vehicle Telematics',
      roadAssistance: '“Roadside assistance” package',
      chat: 'Online chat',
      other: 'Other (leave a comment below)',
    },
  },
  feedback: {
    title: 'Text field for your suggestions',
    label: 'Please share your feedback below',
    csi: 'Review of the service',
    ssi: 'Review of the purchase of a car',
    unsatisfiedWithServiceTitle: 'Were you dissatisfied with the service?',
    unsatisfiedWithServiceDescription:
      'You can create a request for the dealer to improve the quality of your service',
  },
  success: {
    title: 'Thank you for your feedback!',
    text: 'Your answers will help us develop the app in the right direction',
    button: 'Close',
    custom: { title: 'Successfully completed!', text: 'Thank you for filling out the request' },
  },
  error: {
    title: 'Unexpected error',
    text: 'Unfortunately, an error occurred while trying to complete the survey.',
    button: 'Close',
  },
  onboarding: {
    title: 'Share your thoughts on the app',
    text: 'Please answer a few questions about your experience with the A&L app. The survey will take no more than 5 minutes.',
    button: 'Take the survey',
  },
  reportProblem: {
    title: 'Report a problem',
    select: 'Select a problem from the list',
    describe: 'Describe the problem',
    attach: 'You can attach a screenshot of the error and others',
  },
};
