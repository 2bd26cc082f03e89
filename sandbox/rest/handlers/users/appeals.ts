/*
 * Keeps the message history of an appeal: one call reads it, one adds a message and one records
 * the answer, rating and comment for it. The three of them reach the appeal through findAppeal and
 * change its history in place.
 */
import type { CreateHistoryPointDto } from '@/api/users/appealRecords';
import { AppealsApi } from '@/api/users/AppealsApi';

import { refuse } from '../../../Refusal';
import { findAppeal } from '../../appeals';
import { readRecord } from '../../findOrRefuse';
import { handlersFor } from '../../routing/handler';

export const handlers = handlersFor(AppealsApi, {
  appealControllerGetAppealHistoryPoint: (call) => findAppeal(call, call.params.id).history,
  // Accepts duplicates of a number: the app is responsible for sending it only once.
  appealControllerAddAppealHistoryPoint: (call) => {
    const { FeedbackId, history } = findAppeal(call, call.params.id);
    const { messageId } = readRecord<CreateHistoryPointDto>(call.body);
    const now = new Date().toISOString();
    // The newest entry goes first. The id is built before the insertion, so with two entries
    // present the new one ends in 3.
    history.unshift({
      id: `prompt-${FeedbackId}-${history.length + 1}`,
      appealId: String(FeedbackId),
      messageId: messageId || refuse(400, 'bad_request', 'The number of the message is missing.'),
      createdAt: now,
      updatedAt: now,
    });
  },
  appealControllerUpdAppealHistoryPoint: (call) => {
    const { messageId, answer, rating, comment } = readRecord<CreateHistoryPointDto>(call.body);
    const point =
      findAppeal(call, call.params.id).history.find((entry) => entry.messageId === messageId) ??
      refuse(404, 'not_found', 'The appeal has no such message.');
    // Fields missing from the body arrive as undefined and overwrite the stored values, so a
    // caller must send all three.
    Object.assign(point, { answer, rating, comment, updatedAt: new Date().toISOString() });
  },
});
