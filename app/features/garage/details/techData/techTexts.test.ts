import { describeEngine, listTechData } from './techTexts';

it.each([
  [{ engineVolumeName: '2.0 l', enginePower: 175 }, '2.0 l / 175 kW.'],
  [{ enginePower: 110 }, ' / 110 kW.'],
  [{ engineVolumeName: '1.5 l', enginePower: null }, '1.5 l /  kW.'],
  [{ engineVolumeName: '', enginePower: 0 }, undefined],
])('describes the engine of %o as %p', (car, text) => {
  expect(describeEngine(car)).toBe(text);
});

it.each([
  [{ yearProd: 2024, enginePower: 110, maxAcceleration: 7.6 }, ['2024', '110 kWt.', '7.6 s.']],
  [{ yearProd: 0, enginePower: 0, maxAcceleration: 0, colorName: '', fuelName: null }, []],
])('lists the values of %o: %p', (car, texts) => {
  expect(listTechData(car).flatMap(({ text }) => text ?? [])).toEqual(texts);
});
