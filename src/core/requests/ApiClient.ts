import axios from 'axios';
import {
  add4XXInterceptors,
  add5XXInterceptors,
  addAuthInterceptors,
  addTimeoutInterceptors,
} from '@/core/requests/interceptors';
import { parseBody } from '@/core/requests/parseBody';
import { toQuery } from '@/core/requests/path';
import { SETTINGS } from '@/settings';

const DEFAULT_TIMEOUT = 30000;

/** Every call to the back end goes through here. */
export const ApiClient = axios.create({
  timeout: Number(SETTINGS.API_TIMEOUT) || DEFAULT_TIMEOUT,
  // Every status is a reply for the transport; the checks below decide what is an error.
  validateStatus: () => true,
  paramsSerializer: { serialize: toQuery },
  transformResponse: parseBody,
});

// Request steps run in reverse order: the time limit starts before the credentials are asked for.
addAuthInterceptors(ApiClient);
add4XXInterceptors(ApiClient);
add5XXInterceptors(ApiClient);
addTimeoutInterceptors(ApiClient);
