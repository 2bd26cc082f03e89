import type { UserJobCheckItemsDto } from '@/api/users/jobRecords';
import { UserJobsApi } from '@/api/users/UserJobsApi';

import type { Job } from '../../../data/jobs';
import { refuse } from '../../../Refusal';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../handler';

const isUnfinished = ({ status }: Job) => status === 'in_queue' || status === 'in_progress';

function findOwnJobs({ world, requireUser }: RestCall): Job[] {
  const { id } = requireUser();
  return world.jobs.filter(({ userId }) => userId === id);
}

const findOwnJob = (call: RestCall) => findOrRefuse(findOwnJobs(call), call.params.id);

const toJob = ({ userId: _, vins: __, logs: ___, ...job }: Job) => job;

export const handlers = handlersFor(UserJobsApi, {
  userJobControllerFindMany: (call) => {
    const [type, status] = [call.query.get('filter[type]'), call.query.get('filter[status]')];
    const jobs = findOwnJobs(call).filter(
      (job) => (!type || job.type === type) && (!status || job.status === status),
    );
    return paginate(jobs.map(toJob), call.query);
  },
  userJobControllerFind: (call) => toJob(findOwnJob(call)),
  userJobControllerFindManyLogs: (call) => {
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
    return findOwnJobs(call)
      .filter(isUnfinished)
      .flatMap(({ id, type, vins }) =>
        vins.filter((vin) => items.includes(vin)).map((vin) => ({ vin, jobType: type, jobId: id })),
      );
  },
  userJobControllerStopJob: (call) => {
    const job = findOwnJob(call);
    if (job.status !== 'in_queue') refuse(400, 'bad_request', 'The job has begun already.');
    job.status = 'stoped';
  },
});
