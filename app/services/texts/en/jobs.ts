/**
 * Provides the English texts for following and stopping custom operations. The keys under types
 * are in snake_case, so a lookup by operation type has to use exactly that form. timesUp is
 * inferred as string[], so the type doesn't record that it has four phrases.
 */
export const jobs = {
  title: 'Custom operations',
  statusesTitle: 'Statuses',
  modalTitle: 'Which statuses to show?',
  ready: 'Ready {0} in {1}',
  timesUp: ['We are in a hurry', 'In progress', 'We are trying to finish', "We'll do it soon"],
  dateStart: 'Start date',
  stop: 'Stop execution',
  goToDetail: 'Go to detail',
  logProblem: {
    report: 'Report a problem',
    success: 'Problem report successfully sent',
  },
  job: {
    inQueue: 'Job in queue',
    success: 'The job was successfully completed.',
    stopped: 'The job was stopped',
  },
  types: {
    activate_telematics: 'Telematics activation',
    activate_vidod_card: 'Activate VIDOD CARD',
  },
  statuses: {
    skip: 'Skipped',
    success: 'Success',
    error: 'Error',
  },
};
