import { isCustomError } from '@/core/errors/logging';

/** Whether a server answered that it doesn't know what was asked for. */
export const isError404 = (error: unknown): boolean => isCustomError(error) && error.is404();
