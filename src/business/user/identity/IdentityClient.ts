import axios from 'axios';
import { ApiClient } from '@/core/requests/ApiClient';
import { addTimeoutInterceptors } from '@/core/requests/interceptors';
import { MALFORMED, parseBody } from '@/core/requests/parseBody';

/** Reaches the identity provider, which gets no token of the back end and whose refusals its callers read themselves. */
export const IdentityClient = axios.create({
  timeout: ApiClient.defaults.timeout,
  validateStatus: () => true,
  transformResponse: parseBody,
});

addTimeoutInterceptors(IdentityClient);

IdentityClient.interceptors.response.use((reply) => {
  if (reply.data === MALFORMED) throw new Error('the reply is no readable JSON');
  return reply;
});
