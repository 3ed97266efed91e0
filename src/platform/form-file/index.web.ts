import type { FormFile } from './index';

/** Adds a file to a form. The browser wants the file itself, not its address. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, type, name }: FormFile,
): Promise<void> {
  const reply = await fetch(uri);
  if (!reply.ok) throw new Error(`the file can't be read: ${reply.status}`);
  form.append(field, new File([await reply.blob()], name, { type }));
}
