/**
 * Invites the user to rate a service visit in a survey.
 */
export const csiOnboaring = {
  title: 'Complete a quality of service survey',
  description: 'Please share your opinion about the experience of passing service with an authorized dealer',
  buttonText: 'Take the survey',
};
