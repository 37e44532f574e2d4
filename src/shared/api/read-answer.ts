import {AxiosError, type AxiosResponse} from 'axios';
import {getPropAny} from '@/shared/lib/props';
import type {Shape} from '@/shared/lib/shape';
import {answers} from './answers';

/** The answer with what the app can use of its body. One of which it can use nothing fails like an error of the cloud. */
export const readAnswer = (operation: string, answer: AxiosResponse): AxiosResponse => {
  const shape = getPropAny(answers, operation) as Shape<unknown> | undefined;
  if (!shape) return answer;
  const data = shape(answer.data);
  if (data === undefined) throw unusable(answer);
  return {...answer, data};
};

/** What came instead of an answer, as a hotel's page that wants a sign-in, counts as the cloud's own failure. */
export const unusable = (answer: AxiosResponse) =>
  new AxiosError('The answer cannot be used', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request, {
    ...answer,
    status: 500,
  });
