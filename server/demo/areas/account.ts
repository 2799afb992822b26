/*
 * Fills in personal details for three demo accounts. Each is looked up or made by its login
 * through ensure, and its details are then merged under that account's own name, so the order of
 * the three does not matter.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Stage} from '../stage';

/** What people have told about themselves: one to everybody, one to the app only. */
export function addAccount({services: {accounts}, records}: Stage): void {
    const mayaID = accounts.ensure('maya@example.com').accountID;
    const tomasID = accounts.ensure('tomas@example.com').accountID;
    // Goes to Maya's private record. The street holds two lines in one text, divided by a line
    // break.
    records.as(mayaID).mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {
        legalFirstName: 'Maya',
        legalLastName: 'Lindqvist',
        dob: '1987-04-12',
        phoneNumber: '+12025550117',
        addresses: [{street: '48 Harbour Street\nFloor 3', city: 'Portland', state: 'ME', zip: '04101', country: CONST.COUNTRY.US, current: true}],
    });
    records.as(accounts.ensure('leo@example.com').accountID).mergeOwn(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS, {
        legalFirstName: 'Leonardo',
        legalLastName: 'Marchetti',
        dob: '1989-09-30',
        phoneNumber: '+12025550163',
        addresses: [{street: '5 Orchard Lane', city: 'Portland', state: 'ME', zip: '04102', country: CONST.COUNTRY.US, current: true}],
    });
    // Unlike the private details above, this goes to the person's record, which others can see.
    // The value is a prefix followed by a key, not the words to be shown.
    records.as(tomasID).mergePerson(tomasID, {pronouns: `${CONST.PRONOUNS.PREFIX}heHimHis`});
}
