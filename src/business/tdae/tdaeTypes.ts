/** The company's standing with the declaration service. */
export type TdaeCorporateInfo = { status: string; periodicity?: string };

export type TdaeState = { tdaeCorporateInfo: TdaeCorporateInfo | null };
