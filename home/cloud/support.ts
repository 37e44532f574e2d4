/*
 * Stores each feedback form with its sender; the body must be multipart, which the server parses
 * into `FormData`.
 */
import type {Operations} from './operation';

export const support: Operations = {
  'POST /v1/feedback': ({world, user, body}) => {
    const form: FormData = body;
    world.cloud.supportRequests.push({
      user,
      email: String(form.get('email')),
      text: String(form.get('text')),
      attachments: form.getAll('attachments') as File[],
    });
  },
};
