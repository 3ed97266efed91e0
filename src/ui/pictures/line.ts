/** The outline that most pictures share; each gives it a colour, and some a width of their own behind it. */
export const LINE = { strokeWidth: '5', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
