/*
 * Starts background jobs and moves them forward on request, so a test need not wait for them. The
 * first route picks a user, a job type and cars, then passes them to startJob. The second finds a
 * job by the id in its path and advances it. Both answer with the job as toJobResponse presents
 * it.
 */
import type { FastifyInstance } from 'fastify';

import type { UserJobTypeEnum } from '@/api/users/enumerations';

import { findByPhone } from '../auth/accounts';
import { normalizePhone } from '../auth/phone';
import { fleetOwner } from '../data/users';
import { readJson } from '../http/body';
import { Refusal } from '../Refusal';
import { findDealerCars } from '../rest/dealerCars';
import { findOrRefuse } from '../rest/findOrRefuse';
import { advanceJob, jobWork, startJob, toJobResponse } from '../rest/jobRunner';
import type { Sandbox } from '../Sandbox';

interface JobOrder {
  phone?: string;
  type?: UserJobTypeEnum;
  vins?: string[];
  count?: number;
  stepSeconds?: number;
}

export function addJobRoutes(app: FastifyInstance, sandbox: Sandbox): void {
  app.post('/sandbox/jobs', async (request) => {
    const { world } = sandbox;
    const order: JobOrder = readJson(request);
    const { phone = fleetOwner.phone, type = 'activate_vidod_card', count = 12, stepSeconds } = order;
    const user = findByPhone(world, normalizePhone(phone));
    if (!user) throw new Refusal(404, { message: 'No user has this phone' });
    // Checking own keys only also refuses inherited names such as "toString".
    if (!Object.hasOwn(jobWork, type)) {
      throw new Refusal(400, { message: `Allowed types: ${Object.keys(jobWork).join(', ')}` });
    }
    const firstCars = findDealerCars(world, user).slice(0, count);
    // Given VINs replace the user's first cars, and count then has no effect. An empty list is
    // kept as given.
    const vins = order.vins ?? firstCars.map(({ vin }) => vin);
    return toJobResponse(startJob(world, { userId: user.id, type, vins }, stepSeconds));
  });

  app.post('/sandbox/jobs/:id/advance', async (request) => {
    const job = findOrRefuse(sandbox.world.jobs, (request.params as { id: string }).id);
    const { items } = readJson(request);
    // Without a numeric "items", the job's full item count is passed.
    advanceJob(sandbox.world, job, typeof items === 'number' ? items : job.countItems);
    return toJobResponse(job);
  });
}
