/**
 * Names of members that never leave the application: headers and tokens, passwords, PINs and SMS codes,
 * what was sent with a request, and the parameters of a screen.
 */
const SECRET_NAME =
  /authorization|headers|cookie|token|password|secret|^pin$|pincode|card_?pin|otp|oob|bindingcode|codeconfirm|smscode|^params$|\.params$|^config$|^request$|requestbody/i;
const TOKEN = /\b(Bearer\s+)?eyJ[\w-]+(\.[\w-]*)*|\bBearer\s+[\w.~+/=-]+/g;
const SECRET_IN_QUERY = /([?&#](?:[\w.-]*(?:token|password|secret|code|pin))=)[^&#\s"]*/gi;
/** In either case: an address holds it as it was typed. */
const IBAN = /\b[A-Z]{2}\d{2}(?:(?:%20|\s)?[A-Z0-9]{4}){3,7}(?:(?:%20|\s)?[A-Z0-9]{1,4})?\b/gi;
const REMOVED = '[removed]';
const MAX_DEPTH = 8;

type CleanOptions = { keepIban?: boolean };

function cleanText(text: string, options: CleanOptions): string {
  const record = /^\s*[{[]/.test(text) ? parse(text) : undefined;
  if (record !== undefined) return JSON.stringify(clean(record, options, new Set()));
  const withoutSecrets = text.replace(TOKEN, REMOVED).replace(SECRET_IN_QUERY, `$1${REMOVED}`);
  return options.keepIban ? withoutSecrets : withoutSecrets.replace(IBAN, REMOVED);
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function cleanError(error: Error, options: CleanOptions, parents: Set<object>): Error {
  const copy = new Error(cleanText(error.message, options));
  copy.name = cleanText(error.name, options);
  copy.stack = error.stack && cleanText(error.stack, options);
  // JSON leaves out an error's own message: an event would say "{}".
  const details = { name: copy.name, message: copy.message };
  const data = 'data' in error ? { data: clean(error.data, options, parents) } : undefined;
  Object.defineProperty(copy, 'toJSON', { value: () => ({ ...details, ...data }) });
  return copy;
}

function clean(value: unknown, options: CleanOptions, parents: Set<object>): unknown {
  if (typeof value === 'string') return cleanText(value, options);
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (parents.has(value) || parents.size >= MAX_DEPTH) return REMOVED;
  const path = new Set(parents).add(value);
  if (value instanceof Error) return cleanError(value, options, path);
  if (Array.isArray(value)) return value.map((item) => clean(item, options, path));
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      SECRET_NAME.test(name) && member != null ? REMOVED : clean(member, options, path),
    ]),
  );
}

/** A copy of anything that is about to leave the application, without what nobody outside may read. */
export function cleanReport<Value>(value: Value, options: CleanOptions = {}): Value {
  return clean(value, options, new Set()) as Value;
}
