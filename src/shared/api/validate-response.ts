import type {AxiosResponse} from 'axios';

/** For a caller that wants more of a body than its shape in `answers.ts` says: the answer, if it passes the check. */
export const validateResponse = <Body>(
  response: AxiosResponse<Body>,
  isValid: (body: Body) => boolean,
): AxiosResponse<Body> => {
  if (isValid(response.data)) return response;
  throw new Error("Server response don't match client type");
};
