import { getStepAt } from './sliderSteps';

const grades = { min: 1, max: 10 };

it.each([
  [255, grades, 10],
  [254, grades, 9],
  [135, grades, 6],
  [-40, grades, 1],
  [320, grades, 10],
  // No division by zero when there is only one step.
  [100, { min: 5, max: 5 }, 5],
])('position %p of 270 in %p is step %p', (position, range, step) => {
  expect(getStepAt(position, range, 270)).toBe(step);
});
