/** A file of the application, sent with its MIME type and a name. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** The parts of a form in their order; one without a value is left out. */
export type FormParts = Record<string, string | LocalFile | undefined>;

export type CreateForm = (parts: FormParts) => Promise<FormData>;

/** The HTTP layer adds the boundary; without this header it would send a form as JSON. */
export const FORM_OPTIONS = { headers: { 'Content-Type': 'multipart/form-data' } };

export async function createForm(
  parts: FormParts,
  toPlayable: (uri: string) => Promise<string>,
): Promise<FormData> {
  const form = new FormData();
  for (const [field, value] of Object.entries(parts)) {
    if (value === undefined) continue;
    if (typeof value === 'string') form.append(field, value);
    else await appendFile(form, field, { ...value, uri: await toPlayable(withScheme(value.uri)) });
  }
  return form;
}

const withScheme = (uri: string): string =>
  /^[a-z][a-z\d+.-]*:/i.test(uri) ? uri : `file://${uri}`;

async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  // A page's object URL means nothing to others: its bytes go into the form.
  if (/^(blob|data):/.test(file.uri)) {
    const bytes = await (await fetch(file.uri)).arrayBuffer();
    form.append(field, new Blob([bytes], { type: file.type }), file.name);
  } else {
    // The phone's HTTP layer reads the file itself; the type of `append` knows the browser's only.
    form.append(field, file as unknown as Blob);
  }
}
