/**
 * Labels the choices that describe a question, including its car.
 */
export const askQuestion = {
  direction: 'Direction of appeal',
  type: 'Type of appeal',
  reason: 'Reason of appeal',
  model: 'Choose a car',
};
