import type { AxiosResponse } from 'axios';
import { CustomError } from '@/core/errors/CustomError';

/** What a service says when it refuses a request. */
export type ApiErrorBody = {
  /** A text for the user, or a key of the catalogue. */
  message?: string;
  /** `message` is the server's error code. */
  error?: { message?: string; details?: unknown; statusCode?: number };
};

/** They say that a company has no such record (yet), which is no fault. */
const QUIET_CODES = [
  'transaction_complementary_information_not_found',
  'tdae_urssaf_mandate_not_found',
  'corporate_tdae_information_not_found',
];

function describe({ status, config, request }: AxiosResponse): string {
  const address = request?.responseURL || config.url;
  return `[API/${status}] - ${config.method?.toLowerCase()}/${address}`;
}

function bodyOf(reply: AxiosResponse): ApiErrorBody | undefined {
  return typeof reply.data === 'object' && reply.data !== null ? reply.data : undefined;
}

/** A service answered with a status from 400 up. The request, which holds the user's token, stays out of it. */
export class ApiError extends CustomError {
  static from4XX(reply: AxiosResponse): ApiError {
    const body = bodyOf(reply) ?? {};
    const code = body.error?.message;
    return new ApiError({
      overrideName: describe(reply),
      message: body.message || code || 'unknown api error',
      data: { response: JSON.stringify(body), error: body.error?.details },
      rawData: body,
      response: { status: reply.status, data: reply.data },
      log: !code || !QUIET_CODES.includes(code),
    });
  }

  static from5XX(reply: AxiosResponse): ApiError {
    const body = bodyOf(reply);
    return new ApiError({
      overrideName: describe(reply),
      message: body?.error?.message,
      data: { response: body && JSON.stringify(body) },
    });
  }
}
