/**
 * Words the life of an appeal: creating it, following its status and rating the answer. `statuses`
 * is looked up by upper-case code, so its keys must match the codes exactly, and a code without an
 * entry gives undefined. The number replaces `{0}` directly after the "№" sign.
 */
export const appeals = {
  createAppeal: 'Create an appeal',
  appealNumber: 'Appeal №{0}',
  title: 'Appeals',
  notContacted: 'I have not been contacted',
  contactedNotOk: 'Contacted, the decision did not satisfy',
  contatedOk: 'Contacted, the decision satisfied',
  rate: 'Rate',
  grade: 'Grade',
  giveRating: 'Thank you for your message! We have processed it. Tell me, how did it go?',
  waitAppeals: 'Your request is being processed',
  appealClosed: 'Thanks for your feedback! Appeal closed',
  failedCreate: 'Failed to create request',
  noComments: 'No comments',
  channelDescription:
    'This communication channel is not intended for sending legally significant information.',
  statuses: {
    OPEN: 'Created',
    IN_WORK: 'Taken to work',
    CONSIDERATION: 'Under consideration',
    COMPLETED: 'Completed',
    CANCEL: 'Cancelled',
  },
};
