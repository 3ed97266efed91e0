import { CustomError } from '@/core/errors/CustomError';

/** Turns the server's messages on single fields into one error that a form can show; ignores other errors. */
export function handleError(error: unknown, fieldPaths: string[]): void {
  const data = (error as Partial<CustomError> | undefined)?.data;
  if (!data) return;
  const messages: Record<string, unknown> = {};
  for (const path of fieldPaths) {
    const entry = data[path];
    if (Array.isArray(entry) && entry[0]) messages[path.slice(path.lastIndexOf('.') + 1)] = entry[0];
  }
  throw new CustomError({ message: (error as Error).message, data: messages });
}
