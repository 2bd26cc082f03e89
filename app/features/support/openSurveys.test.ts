/*
 * Passes six visits of one car through `getSurveysOpenCsi` and checks which ones become surveys,
 * and with which ids.
 */
import { getSurveysOpenCsi } from './openSurveys';

it('creates a survey for each visit that can be rated', () => {
  const visit = { CarId: 7, TypeId: 1, CsiStatusId: 1 };
  const surveys = getSurveysOpenCsi([
    { ...visit, WorkOrderId: 1 },
    { ...visit, WorkOrderId: 2, TypeId: 2 },
    { ...visit, WorkOrderId: 3, CsiStatusId: 2 },
    { ...visit, WorkOrderId: 4, CsiStatusId: 0 },
    { ...visit, WorkOrderId: 5 },
    // The dealer system sometimes sends numbers as strings.
    { ...visit, WorkOrderId: 6, TypeId: '1' as never, CsiStatusId: '1' as never },
  ]);
  // Visits 2, 3 and 4 each differ from the ratable visit in one field and drop out.
  expect(surveys.map(({ id, wid }) => [id, wid])).toEqual([
    ['7-1', 1],
    ['7-5', 5],
    ['7-6', 6],
  ]);
});
