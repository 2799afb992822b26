/**
 * Lists the four people of the demo and derives the type of their logins from that list. Their
 * order matters too, as joinPeople numbers the accounts by position.
 */
export type DemoPerson = {login: string; displayName: string; firstName: string; lastName: string; role: string; timezone: string; pronouns?: string};

/** A small design studio, and a friend of two of its people. */
export const DEMO_PEOPLE = [
    {
        login: 'maya@example.com',
        displayName: 'Maya Lindqvist',
        firstName: 'Maya',
        lastName: 'Lindqvist',
        role: 'runs the studio and approves expenses',
        timezone: 'Europe/Stockholm',
    },
    {login: 'tomas@example.com', displayName: 'Tomas Okafor', firstName: 'Tomas', lastName: 'Okafor', role: 'keeps the books', timezone: 'Europe/London'},
    {
        login: 'priya@example.com',
        displayName: 'Priya Raman',
        firstName: 'Priya',
        lastName: 'Raman',
        role: 'designer, travels a lot',
        timezone: 'America/New_York',
    },
    {
        login: 'leo@example.com',
        displayName: 'Leo Marchetti',
        firstName: 'Leo',
        lastName: 'Marchetti',
        role: 'a friend outside the studio',
        timezone: 'Europe/Rome',
    },
] as const satisfies DemoPerson[];

/**
 * `as const` keeps the logins as literals, so this is a union of the four and a misspelt login
 * does not compile. `satisfies` still checks the entries' shape.
 */
export type DemoLogin = (typeof DEMO_PEOPLE)[number]['login'];
