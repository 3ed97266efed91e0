/** How much of the screen a modal card takes. */
export const EnumModalSize = { SMALL: 'small', LARGE: 'large', MINI: 'mini' } as const;

export type EnumModalSize = (typeof EnumModalSize)[keyof typeof EnumModalSize];
