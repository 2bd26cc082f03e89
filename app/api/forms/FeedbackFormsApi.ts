/*
 * Describes the sending of a feedback form with the user's message, contact data and device
 * details.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface CreateFeedbackFormDto {
  name: string;
  email: string;
  subject: string;
  description: string;
  appVersion: string;
  /**
   * All four values are required strings, so a numeric API level has to be converted first.
   */
  device: { osVersion: string; os: string; apiLevel: string; phoneModel: string };
}

export class FeedbackFormsApi extends defineApi('FeedbackFormsApi', '/forms', {
  feedbackFormControllerCreate: op<[createFeedbackFormDto: CreateFeedbackFormDto]>(
    'POST',
    '/v1/feedback',
    [json('createFeedbackFormDto', 'required')],
    'secured',
  ),
}) {}
