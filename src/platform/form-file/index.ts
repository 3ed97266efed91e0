export type FormFile = { uri: string; type: string; name: string };

/** Adds a file of the device to a form. A phone reads the file by itself when it sends the form. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  // The phone's form takes a record where the browser's wants a file.
  form.append(field, file as unknown as Blob);
}
