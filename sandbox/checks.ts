/*
 * Builds the checks for what requests bring in, from single values up to nested records. Each
 * check takes a value and the name of its field, and gives the value back typed or refuses with
 * status 400. Combinators such as `listOf` and `record` wrap other checks and extend the field's
 * name on the way down, so a refusal points at the exact spot. The first fault ends the check.
 */
import { refuse } from './refuse';

/** Gives the value with its type, or refuses the request and names the field. */
export type Check<Value> = (value: unknown, field: string) => Value;
export type Shape = Record<string, Check<unknown>>;
export type Values<Fields extends Shape> = { [Name in keyof Fields]: ReturnType<Fields[Name]> };

export interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

/**
 * Counts on `refuse` not returning: otherwise a wrong value would run on to the cast. A missing
 * value is told apart from a wrong one, so `isValid` never sees undefined.
 */
function accept<Value>(isValid: (value: unknown) => boolean): Check<Value> {
  return (value, field) => {
    if (value === undefined) refuse(400, 'required', field);
    if (!isValid(value)) refuse(400, 'wrong_type', field);
    return value as Value;
  };
}

export const text = accept<string>((value) => typeof value === 'string');
export const number = accept<number>((value) => typeof value === 'number');
export const wholeNumber = accept<number>(Number.isInteger);
export const boolean = accept<boolean>((value) => typeof value === 'boolean');
/**
 * The `?.` lets null end as 'wrong_type' instead of throwing.
 */
export const file = accept<UploadedFile>((value) => Buffer.isBuffer((value as UploadedFile | null)?.bytes));
/**
 * Accepts undefined too, so a field with this check may be left out.
 */
export const anything: Check<unknown> = (value) => value;

/** A date, or a date with its time, in ISO 8601. */
export const date = accept<string>(
  (value) =>
    typeof value === 'string' && /^\d{4}-\d\d-\d\d(T|$)/.test(value) && !Number.isNaN(Date.parse(value)),
);

/** A number in an address, where everything is a text. */
export const numberInText: Check<number> = (value, field) =>
  Number(accept<string>((given) => typeof given === 'string' && /^-?\d+(\.\d+)?$/.test(given))(value, field));

export function oneOf<const Value>(...values: Value[]): Check<Value> {
  return accept<Value>((value) => values.includes(value as Value));
}

/**
 * Only a missing value passes unchecked; null still goes to `check`. `nullable` is the reverse:
 * null passes, but the field must be sent. Nested, they allow both.
 */
export function optional<Value>(check: Check<Value>): Check<Value | undefined> {
  return (value, field) => (value === undefined ? undefined : check(value, field));
}

export function nullable<Value>(check: Check<Value>): Check<Value | null> {
  return (value, field) => (value === null ? null : check(value, field));
}

/**
 * The index goes into the name: a wrong third item of `lines` is refused as `lines[2]`.
 */
export function listOf<Value>(check: Check<Value>): Check<Value[]> {
  const isList = accept<unknown[]>(Array.isArray);
  return (value, field) => isList(value, field).map((item, index) => check(item, `${field}[${index}]`));
}

/** A record with these fields and no others. A field that was not sent is not in the result either. */
export function record<Fields extends Shape>(fields: Fields): Check<Values<Fields>> {
  const isRecord = accept<Record<string, unknown>>(
    (value) => typeof value === 'object' && value !== null && !Array.isArray(value),
  );
  return (value, field) => {
    const given = isRecord(value, field);
    const nameOf = (name: string) => (field ? `${field}.${name}` : name);
    for (const name of Object.keys(given)) {
      // `hasOwn` keeps inherited names such as `toString` from counting as known fields.
      if (!Object.hasOwn(fields, name)) refuse(400, 'unknown_field', nameOf(name));
    }
    // Goes through the declared fields, not the sent ones, so that a missing required field is
    // refused. Optional ones come out as undefined here and are filtered out below.
    const checked = Object.entries(fields).map(([name, check]) => [name, check(given[name], nameOf(name))]);
    return Object.fromEntries(
      checked.filter(([name]) => Object.hasOwn(given, name as string)),
    ) as Values<Fields>;
  };
}
