/*
 * Checks the error codes of findPlanError at the edges of its limits, such as a sixth plan or
 * starts 29 and 30 minutes apart.
 */
import { PreparationCommandTypeEnum as Command, PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';

import { findPlanError } from './planRules';

/**
 * Starts are 100 minutes apart by default, so plans with different ids do not clash unless a case
 * sets its own startTime.
 */
const plan = (id: number, fields?: Partial<ZAVPreparationPlan>): ZAVPreparationPlan => ({
  id: String(id),
  name: '',
  startTime: id * 100,
  weekDays: [1],
  isEnabled: true,
  temperature: 22,
  commandType: Command.Set,
  ...fields,
});
/**
 * Moving plan 5 from 500 to 510 is accepted, since a plan is not compared with its old self.
 */
const five = [1, 2, 3, 4, 5].map((id) => plan(id));
const running = [plan(1, { status: PreparationStatusEnum.Started })];

test.each([
  ['a sixth plan', five, plan(6), 'A02901'],
  ['a change of one of five', five, plan(5, { startTime: 510 }), undefined],
  ['a start 29 minutes after another', running, plan(2, { startTime: 129 }), 'A03001'],
  ['a start 30 minutes after another', running, plan(2, { startTime: 130 }), undefined],
  ['the same start on another day', running, plan(2, { startTime: 100, weekDays: [2] }), undefined],
  ['the deletion of a running plan', running, plan(1, { commandType: Command.Delete }), 'A02903'],
  ['the start of an unknown plan', [], plan(1, { commandType: Command.PrepareImmediately }), 'A00085'],
])('returns the error code for %s', (_, plans, command, code) => {
  expect(findPlanError(plans, command)).toBe(code);
});
