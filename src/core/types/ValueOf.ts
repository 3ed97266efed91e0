/** Any of the values of a table of constants. */
export type ValueOf<Table> = Table[keyof Table];
