/*
 * Runs jobs that process a list of cars one by one, without timers. `startJob` stores a job with
 * the time of its first step, and `catchUpWithJobs` later performs the steps whose time has come
 * through `advanceJob`. That calls the work for the job's type and writes one log per car. The
 * logs also serve as the progress counter, so nothing else may add to them.
 */
import { randomUUID } from 'node:crypto';

import type { UserJobTypeEnum } from '@/api/users/enumerations';
import type { UserJobLogResponse, UserJobResponse } from '@/api/users/jobRecords';

import { describeCar } from './dealerCars';
import { bindCar } from '../car/platform';
import type { Car } from '../data/cars';
import type { Job } from '../data/jobs';
import { createFirstCard } from '../data/service/roadAssistance';
import { SEEDED_ACCESS_CODE } from '../data/telematics/zelto';
import type { World } from '../data/world';

const STEP_SECONDS = 2;
const STEPS_IN_QUEUE = 3;

type Outcome = Pick<UserJobLogResponse, 'status' | 'description'>;

/** The work of each type of job for one car. */
export const jobWork: Record<UserJobTypeEnum, (car: Car, world: World, job: Job) => Outcome> = {
  activate_telematics: (car, world, { userId, accessCode = SEEDED_ACCESS_CODE }) => {
    // The order of the checks matters: a car that is already connected is skipped, not reported as
    // an error.
    if (car.telematics?.system === 'zelto')
      return { status: 'skip', description: 'Телематика уже подключена' };
    if (car.connectableTo !== 'zelto') return { status: 'error', description: 'Блок телематики не отвечает' };
    bindCar(world, car, userId, accessCode);
    return { status: 'success', description: 'Телематика подключена' };
  },
  activate_vidod_card: ({ vin, plate }, { roadAssistanceCards }) => {
    if (roadAssistanceCards[vin]) return { status: 'skip', description: 'Карта уже выпущена' };
    if (!plate) return { status: 'error', description: 'У автомобиля не указан госномер' };
    roadAssistanceCards[vin] = createFirstCard(vin);
    return { status: 'success', description: 'Карта помощи на дороге выпущена' };
  },
};

export const isUnfinished = ({ status }: Job) => status === 'in_queue' || status === 'in_progress';

export const toJobResponse = ({
  id,
  type,
  status,
  countItems,
  countCompleted,
  startAt,
}: Job): UserJobResponse => ({
  id,
  type,
  status,
  countItems,
  countCompleted,
  startAt,
});

/** Adds a job to the queue. With `stepSeconds` 0 it stays there until `advanceJob` is called. */
export function startJob(
  world: World,
  order: Pick<Job, 'userId' | 'type' | 'vins' | 'accessCode'>,
  stepSeconds = STEP_SECONDS,
): Job {
  const step = stepSeconds * 1000;
  // With the default step of 2 seconds the first step is due after 3 * 2 = 6 seconds. Without
  // `pace` the job is ignored by `catchUpWithJobs`.
  const job: Job = {
    ...order,
    id: randomUUID(),
    status: 'in_queue',
    countItems: order.vins.length,
    countCompleted: 0,
    logs: [],
    pace: step > 0 ? { dueAt: Date.now() + STEPS_IN_QUEUE * step, step } : undefined,
  };
  // New jobs go to the front, so lists show the newest first.
  world.jobs.unshift(job);
  return job;
}

/** Starts the job if it is in the queue, and processes the next `items` cars. */
export function advanceJob(world: World, job: Job, items: number): void {
  // Completed and stopped jobs stay as they are, so a late call cannot revive them.
  if (!isUnfinished(job)) return;
  job.startAt ??= new Date().toISOString();
  // Continues after the cars already done: with `countCompleted` 2 and `items` 1 it takes only the
  // third vin. `slice` stops at the end of the list, so a large `items` is fine.
  for (const vin of job.vins.slice(job.countCompleted, job.countCompleted + items)) {
    const car = world.cars.find((known) => known.vin === vin);
    const outcome: Outcome = car
      ? jobWork[job.type](car, world, job)
      : { status: 'error', description: 'Автомобиль не найден' };
    const title = car ? `${describeCar(car)}, ${car.plate || vin}` : vin;
    job.logs.push({ id: randomUUID(), title, ...outcome });
  }
  job.countCompleted = job.logs.length;
  // With `items` 0 a job with cars only moves to "in_progress", but a job without cars is
  // completed at once, because 0 < 0 is false.
  job.status = job.countCompleted < job.countItems ? 'in_progress' : 'completed';
}

/** Runs all steps that are due. Called before every response, so that no timers are needed. */
export function catchUpWithJobs(world: World): void {
  for (const job of world.jobs) {
    const { pace } = job;
    // One call may run several steps. For two cars the steps are due at 6, 8 and 10 seconds:
    // start, first car, second car. If the first request comes after 9 seconds, the start and the
    // first car are processed together.
    while (pace && isUnfinished(job) && pace.dueAt <= Date.now()) {
      // The step out of the queue processes no car, so that clients can see the job as started
      // with nothing done yet.
      advanceJob(world, job, job.status === 'in_queue' ? 0 : 1);
      pace.dueAt += pace.step;
    }
  }
}
