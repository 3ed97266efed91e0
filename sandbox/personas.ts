/*
 * Keeps the people who can sign in to the sandbox. The state starts from the PERSONAS table, to
 * which its factory adds the shared password, a phone number and whether the address is verified.
 * Callers of findUser write straight to the record they get, as the pages for confirming an
 * address and for a new password do, so the table describes just the start.
 */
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
  firstname?: string;
  lastname?: string;
  /** Missing until the user has proved it with an SMS code. */
  phoneNumber?: string;
  emailVerified: boolean;
}

/** All seeded users share it. It meets the rules for passwords of the sign-up form. */
export const PASSWORD = 'Soleil-2468';

/**
 * Derives the ids from one name: camille becomes user-camille with the company corporate-camille.
 * An entry without a company spreads this result first and sets corporateId to undefined after it;
 * the other way round the company would come back.
 */
const withCompany = (name: string, firstname: string, lastname: string, description: string) => ({
  id: `user-${name}`,
  email: `${name}@mail.example`,
  description,
  corporateId: `corporate-${name}` as string | undefined,
  firstname,
  lastname,
});

/**
 * The order counts, as phone numbers are made from it: a persona added in the middle changes the
 * number of those after it, one added at the end changes none.
 */
const PERSONAS: Omit<User, 'password' | 'emailVerified' | 'phoneNumber'>[] = [
  withCompany('camille', 'Camille', 'Arnaud', 'has all: own account, basic card, sub-bank'),
  withCompany('sacha', 'Sacha', 'Besson', 'the same, and is asked to enrol this phone for approvals'),
  withCompany('elise', 'Élise', 'Caron', 'approves operations and sign-ins on another phone'),
  withCompany('thomas', 'Thomas', 'Dufour', 'has the extended card and may declare turnover'),
  withCompany('ines', 'Inès', 'Etienne', 'has the management tools alone, and no payment method yet'),
  withCompany(
    'karim',
    'Karim',
    'Ferrand',
    'gets SMS codes on another number than the one on file; has a former offer, whose only insurance is a notice, and 300 beneficiaries',
  ),
  withCompany('jade', 'Jade', 'Guérin', 'has just signed up: address and phone number are not verified'),
  { ...withCompany('noe', 'Noé', 'Hubert', 'has no company yet'), corporateId: undefined },
  withCompany('lina', 'Lina', 'Imbert', 'has a verified address, but no phone number yet'),
  withCompany(
    'hugo',
    'Hugo',
    'Jacquet',
    'has the management tools alone, and no account of another bank yet',
  ),
  withCompany(
    'nora',
    'Nora',
    'Lemaire',
    'has the free management tools as a sole trader, and no account yet',
  ),
  withCompany('rose', 'Rose', 'Moreau', 'is opening an account, and has one at another bank'),
  withCompany('yann', 'Yann', 'Nicolas', 'was refused an account'),
  {
    ...withCompany('maud', 'Maud', 'Klein', 'is locked out after too many wrong passwords'),
    corporateId: undefined,
  },
  withCompany('paul', 'Paul', 'Olivier', 'has signed up, and has to say which company is theirs'),
  withCompany('anna', 'Anna', 'Petit', 'the same, with the management tools alone'),
  {
    ...withCompany('axel', 'Axel', 'Quentin', 'has neither a company nor a phone number yet'),
    corporateId: undefined,
  },
  withCompany('agathe', 'Agathe', 'Rolland', 'has chosen an account, and has told nothing for it yet'),
];

const WITHOUT_PHONE = ['user-jade', 'user-lina', 'user-axel'];

export const users = defineState('users', (): User[] =>
  PERSONAS.map((persona, index) => {
    // Camille at index 0 gets the ending 0001, Karim at index 5 gets 0006. Whoever has no number
    // still takes up a position, so 0007, which would be Jade's, goes to nobody.
    const phoneNumber = WITHOUT_PHONE.includes(persona.id)
      ? undefined
      : `+3363998${String(index + 1).padStart(4, '0')}`;
    return { ...persona, password: PASSWORD, phoneNumber, emailVerified: persona.id !== 'user-jade' };
  }),
);

/** For tables that name users. */
export const emailOf = (userId: string) => users().find(({ id }) => id === userId)?.email;

/**
 * Compares the address exactly, capitals included. An unknown one is refused with a 404, so
 * callers use the result unchecked, whereas emailOf gives undefined for an unknown id.
 */
export function findUser(email: string): User {
  return users().find((user) => user.email === email) ?? refuse(404, 'user_not_found', email);
}
