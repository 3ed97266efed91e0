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

function handle5XX(reply: AxiosResponse): AxiosResponse {
  if (reply.status >= 500) throw ApiError.from5XX(reply);
  if (reply.data === MALFORMED) throw new Error('the reply is no readable JSON');
  return reply;
}

export function add5XXInterceptors(client: AxiosInstance): Remove {
  const step = client.interceptors.response.use(handle5XX);
  return () => client.interceptors.response.eject(step);
}

const deadlines = new WeakMap<object, ReturnType<typeof setTimeout>>();

/** On Android the waiting for credentials counts too, so the whole request gets a time limit of its own. */
function handleRequestTimeout(limit: number) {
  return (config: InternalAxiosRequestConfig): InternalAxiosRequestConfig => {
    if (Platform.OS !== 'android') return config;
    const controller = new AbortController();
    const { signal } = config;
    signal?.addEventListener?.('abort', () => controller.abort());
    config.signal = controller.signal;
    deadlines.set(
      controller.signal,
      setTimeout(() => controller.abort('timeout'), limit),
    );
    return config;
  };
}

function stopDeadline(config?: InternalAxiosRequestConfig): void {
  if (config?.signal) clearTimeout(deadlines.get(config.signal));
}

function handleResponseTimeout(reply: AxiosResponse): AxiosResponse {
  stopDeadline(reply.config);
  return reply;
}

function isTimeout({ code, config }: AxiosError): boolean {
  if (code === AxiosError.ECONNABORTED || code === AxiosError.ETIMEDOUT) return true;
  const signal = config?.signal as AbortSignal | undefined;
  return signal?.reason === 'timeout';
}

/** Callers get a plain error: the transport's own carries the request, and with it the user's token. */
function handleTransportFailure(error: unknown): never {
  if (!(error instanceof AxiosError)) throw error;
  stopDeadline(error.config);
  const failure = new Error(isTimeout(error) ? 'timeout' : error.message);
  failure.name = isTimeout(error) ? 'TimeoutError' : 'NetworkError';
  throw failure;
}

export function addTimeoutInterceptors(client: AxiosInstance): Remove {
  const limit = client.defaults.timeout as number;
  const requestStep = client.interceptors.request.use(handleRequestTimeout(limit));
  const responseStep = client.interceptors.response.use(handleResponseTimeout, handleTransportFailure);
  return () => {
    client.interceptors.request.eject(requestStep);
    client.interceptors.response.eject(responseStep);
  };
}
