import type { FormFile } from './index';

/** Adds a file to a form. The browser wants the file itself, not its address. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, type, name }: FormFile,
): Promise<void> {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
}
