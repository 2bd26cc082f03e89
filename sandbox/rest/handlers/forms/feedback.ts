/*
 * Stores messages to the developers, from guests too, once the required fields are filled in.
 */
import { type CreateFeedbackFormDto, FeedbackFormsApi } from '@/api/forms/FeedbackFormsApi';

import { refuse } from '../../../Refusal';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, openToGuests } from '../../routing/handler';

export const handlers = handlersFor(FeedbackFormsApi, {
  feedbackFormControllerCreate: openToGuests(({ world, body }) => {
    const message = readRecord<CreateFeedbackFormDto>(body);
    // The order of the names decides which one is reported: if both name and email are missing,
    // the refusal mentions only "name".
    const missing = (['name', 'email', 'subject', 'description', 'device'] as const).find(
      (key) => !message[key],
    );
    if (missing) refuse(400, 'bad_request', `"${missing}" should not be empty.`);
    world.developerMessages.push(message);
  }),
});
