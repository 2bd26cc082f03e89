/*
 * Checks which model `presetModel` picks from the user's cars and a requested id.
 */
import { presetModel } from './presetModel';

const models = [12, 14, 23].map((lsId) => ({ id: `model-${lsId}`, lsId }));

// In the first row undefined and 99 match nothing, then 23 wins over 14 because the order of the
// cars decides.
test.each([
  ['the model of the first car with a model', [undefined, 99, 23, 14], undefined, 'model-23'],
  ['the requested model, also from a link', [23], '14', 'model-14'],
  ['the first model if the requested one is unknown', [23], 99, 'model-12'],
  ['the first model for a user without cars, even if another is requested', [], 14, 'model-12'],
])('preselects %s', (_, familyIds, requestedId, expected) => {
  expect(
    presetModel(
      models,
      familyIds.map((familyId) => ({ familyId })),
      requestedId,
    ),
  ).toBe(expected);
});
