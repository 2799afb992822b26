import type {PersonalDetails} from '@/types';

export type Person = PersonalDetails & {login: string; displayName: string};

export function aPerson(accountID: number, firstName: string, lastName: string, fields: Partial<Person> = {}): Person {
    return {
        accountID,
        login: `${firstName.toLowerCase()}@example.com`,
        displayName: `${firstName} ${lastName}`,
        firstName,
        lastName,
        validated: true,
        timezone: {automatic: true, selected: 'Europe/Berlin'},
        ...fields,
    };
}

/** Spends money. She is signed in unless a test says otherwise. */
export const MAYA = aPerson(101, 'Maya', 'Lind');
/** Approves the workspace's reports. */
export const BEN = aPerson(102, 'Ben', 'Okafor');
/** Owns the workspace, and is its admin. */
export const ADA = aPerson(103, 'Ada', 'Novak');
/** A member without a say. */
export const TOM = aPerson(104, 'Tom', 'Reyes');

export const EVERYBODY = [MAYA, BEN, ADA, TOM];
