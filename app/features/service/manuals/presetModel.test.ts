import { presetModel } from './presetModel';

const models = [12, 14, 23].map((lsId) => ({ id: `model-${lsId}`, lsId }));

test.each([
  ['the first car that has a model', [undefined, 99, 23, 14], undefined, 'model-23'],
  ['the wanted one, also from a link', [23], '14', 'model-14'],
  ['the first when the wanted one is unknown', [23], 99, 'model-12'],
  ['the first for a user without cars, whatever is wanted', [], 14, 'model-12'],
])('the preset is %s', (_, familyIds, wantedId, expected) => {
  expect(
    presetModel(
      models,
      familyIds.map((familyId) => ({ familyId })),
      wantedId,
    ),
  ).toBe(expected);
});
