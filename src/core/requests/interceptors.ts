import {
  AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { Platform } from 'react-native';
import { ApiError } from '@/core/requests/ApiError';
import { getCredentials } from '@/core/requests/credentialsSource';
import { MALFORMED } from '@/core/requests/parseBody';
import { isServiceAddress } from '@/core/requests/serviceAddresses';

type Remove = () => void;

/** Signs the requests to our services; all others leave as their caller built them, without a token. */
async function handleAuth(config: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> {
  if (!isServiceAddress(config.url ?? '')) return config;
  const forced = config.headers.get('forceAuthorization');
  config.headers.delete('forceAuthorization');
  try {
    const { accessToken } = await getCredentials();
    config.headers = new AxiosHeaders({
      Authorization: forced || `Bearer ${accessToken}`,
      'Cache-Control': 'no-store',
    });
  } catch {
    // Without credentials the service itself answers what it thinks of the request.
    if (forced) config.headers.set('Authorization', forced);
  }
  return config;
}

export function addAuthInterceptors(client: AxiosInstance): Remove {
  const step = client.interceptors.request.use(handleAuth);
  return () => client.interceptors.request.eject(step);
}

function handle4XX(reply: AxiosResponse): AxiosResponse {
  if (reply.status >= 400 && reply.status < 500) throw ApiError.from4XX(reply);
  return reply;
}

export function add4XXInterceptors(client: AxiosInstance): Remove {
  const step = client.interceptors.response.use(handle4XX);
  return () => client.interceptors.response.eject(step);
}

/** The services give records. A public network or a gateway may put a page of its own in their place. */
function isPage({ config, data, headers }: AxiosResponse): boolean {
  if (!data || typeof data !== 'string' || !isServiceAddress(config.url ?? '')) return false;
  return config.method === 'get' || /text\/html/i.test(String(headers['content-type'])) || /^\s*</.test(data);
}

function handle5XX(reply: AxiosResponse): AxiosResponse {
  const { config, data, status } = reply;
  const isOfService = isServiceAddress(config.url ?? '');
  // Not every phone follows a service's redirect of an order: what became of it stays open, as after a fault.
  if (status >= 500 || (isOfService && status >= 300)) throw ApiError.from5XX(reply);
  if (data === MALFORMED || isPage(reply)) throw new Error('the reply is no readable JSON');
  // To an order a service may also answer with a plain word, or with nothing: it is carried out, and its record is null.
  const isWordless = isOfService && typeof data === 'string' && config.method !== 'get';
  return isWordless ? { ...reply, data: null } : reply;
}

export function add5XXInterceptors(client: AxiosInstance): Remove {
  const step = client.interceptors.response.use(handle5XX);
  return () => client.interceptors.response.eject(step);
}

/** The requests that took too long, by their signals: on a phone these can't tell why they were given. */
const late = new WeakSet<object>();

/** On Android the waiting for credentials counts too, so the whole request gets a time limit of its own. */
function handleRequestTimeout(limit: number) {
  return (config: InternalAxiosRequestConfig): InternalAxiosRequestConfig => {
    if (Platform.OS !== 'android') return config;
    const controller = new AbortController();
    config.signal = controller.signal;
    // After the reply it has no effect.
    setTimeout(() => {
      late.add(controller.signal);
      controller.abort();
    }, limit);
    return config;
  };
}

function isTimeout({ code, config }: AxiosError): boolean {
  if (code === AxiosError.ECONNABORTED || code === AxiosError.ETIMEDOUT) return true;
  return !!config?.signal && late.has(config.signal);
}

/** Callers get a plain error: the transport's own carries the request, and with it the user's token. */
function handleTransportFailure(error: unknown): never {
  if (!(error instanceof AxiosError)) throw error;
  const hasTimedOut = isTimeout(error);
  if (hasTimedOut) {
    console.info('Timeout detected, you can handle it on the timeout interceptor in network module');
  }
  const failure = new Error(hasTimedOut ? 'timeout' : error.message);
  failure.name = hasTimedOut ? 'TimeoutError' : 'NetworkError';
  throw failure;
}

export function addTimeoutInterceptors(client: AxiosInstance): Remove {
  const limit = client.defaults.timeout as number;
  const requestStep = client.interceptors.request.use(handleRequestTimeout(limit));
  const responseStep = client.interceptors.response.use(undefined, handleTransportFailure);
  return () => {
    client.interceptors.request.eject(requestStep);
    client.interceptors.response.eject(responseStep);
  };
}
