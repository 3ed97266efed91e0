import { refuse } from './refuse';
import { defineState } from './world';

export interface User {
  id: string;
  email: string;
  password: string;
  /** What this user is good for, shown at the start and on the control page. */
  description: string;
  /** The user's company; every other company is closed to them. */
  corporateId?: string;
}

/** All seeded users share it. It meets the rules for passwords of the sign-up form. */
export const PASSWORD = 'Soleil-2468';

const PERSONAS: Omit<User, 'password'>[] = [
  {
    id: 'user-camille',
    email: 'camille@mail.example',
    description: 'has a company',
    corporateId: 'corporate-camille',
  },
  { id: 'user-noe', email: 'noe@mail.example', description: 'has no company yet' },
];

export const users = defineState('users', (): User[] =>
  PERSONAS.map((persona) => ({ ...persona, password: PASSWORD })),
);

export function findUser(email: string): User {
  return users().find((user) => user.email === email) ?? refuse(404, 'user_not_found', email);
}
