import { getSurveysOpenCsi } from './openSurveys';

it('offers a survey for each visit of the rated type whose survey is open', () => {
  const visit = { CarId: 7, TypeId: 1, CsiStatusId: 1 };
  const surveys = getSurveysOpenCsi([
    { ...visit, WorkOrderId: 1 },
    { ...visit, WorkOrderId: 2, TypeId: 2 },
    { ...visit, WorkOrderId: 3, CsiStatusId: 2 },
    { ...visit, WorkOrderId: 4, CsiStatusId: 0 },
    { ...visit, WorkOrderId: 5 },
  ]);
  expect(surveys.map(({ id, wid }) => [id, wid])).toEqual([
    ['7-1', 1],
    ['7-5', 5],
  ]);
});
