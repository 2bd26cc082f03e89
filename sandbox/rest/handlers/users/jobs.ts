/*
 * Serves the caller's jobs from `world.jobs`: lists, details, logs, a check for cars that are
 * already in a job, and stopping. The handlers start from the caller's own jobs, so another user's
 * job id is refused just like an unknown one. They work on the stored job objects, which
 * `jobRunner` moves forward.
 */
import type { JobLogReportDto, UserJobCheckItemsDto } from '@/api/users/jobRecords';
import { UserJobsApi } from '@/api/users/UserJobsApi';

import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { isUnfinished, toJobResponse } from '../../jobRunner';
import { listOwn } from '../../listOwn';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const listJobs = (call: RestCall) => listOwn(call, call.world.jobs);

const findOwnJob = (call: RestCall) => findOrRefuse(listJobs(call), call.params.id);

export const handlers = handlersFor(UserJobsApi, {
  userJobControllerFindMany: (call) => {
    const [type, status] = [call.query.get('filter[type]'), call.query.get('filter[status]')];
    const jobs = listJobs(call).filter(
      (job) => (!type || job.type === type) && (!status || job.status === status),
    );
    return paginate(jobs.map(toJobResponse), call.query);
  },
  userJobControllerFind: (call) => toJobResponse(findOwnJob(call)),
  userJobControllerFindManyLogs: (call) => {
    // Without the filter the search text is empty, and an empty text is part of every title, so no
    // log is dropped.
    const search = call.query.get('filter[log]')?.toLowerCase() ?? '';
    const statuses = call.query.getAll('filter[statuses][]');
    const logs = findOwnJob(call).logs.filter(
      ({ title, status }) =>
        title.toLowerCase().includes(search) && (statuses.length === 0 || statuses.includes(status)),
    );
    return paginate(logs, call.query);
  },
  userJobControllerCheckItems: (call) => {
    const { items = [] } = readRecord<UserJobCheckItemsDto>(call.body);
    // Gives one entry per job and car: a requested vin that is in two unfinished jobs appears
    // twice, each time with its own `jobId`.
    return listJobs(call)
      .filter(isUnfinished)
      .flatMap(({ id, type, vins }) =>
        vins.filter((vin) => items.includes(vin)).map((vin) => ({ vin, jobType: type, jobId: id })),
      );
  },
  // Not stored: no operation returns the reports. `GET /sandbox/requests` shows them.
  userJobControllerSendReportLog: (call) => {
    const { jobLogId, device, appVersion } = readRecord<JobLogReportDto>(call.body);
    findOrRefuse(findOwnJob(call).logs, jobLogId);
    if (!device || !appVersion) refuse(400, 'bad_request', 'The device and the version are expected.');
  },
  userJobControllerStopJob: (call) => {
    const job = findOwnJob(call);
    // A job can be stopped only before its first step. The new status is not one that
    // `isUnfinished` accepts, so the runner skips the job from then on.
    if (job.status !== 'in_queue') refuse(400, 'bad_request', 'The job has already started.');
    job.status = 'stoped';
  },
});
