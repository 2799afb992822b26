/*
 * Checks at which step the personal details begin for different drafts and stored values, and
 * walks from the name to the birthday on the real page.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {testPages} from '../../../../tests/pages/testPages';
import {PersonalInfoPage} from '.';
import {getInitialSubstepForPersonalInfo, getSubstepValues} from './values';

const ANSWERS = {
    legalFirstName: 'Ada',
    legalLastName: 'Okafor',
    dob: '1990-02-03',
    addressStreet: '12 Mill Lane',
    addressCity: 'Portland',
    addressState: 'OR',
    addressZipCode: '97205',
    phoneNumber: '503-555-0142',
    ssn: '1234',
};

// In the third row the emptied city in the draft beats the stored one, so the address is asked
// again. In the last row nothing is open, which gives 5, the summary.
test.each([
    [{}, {}, 0],
    [{legalFirstName: 'Ada'}, {legalLastName: 'Okafor'}, 1],
    [{addressCity: ''}, ANSWERS, 2],
    [{}, ANSWERS, 5],
])('with the draft %j and stored %j the flow begins at %i', (draft, stored, step) => {
    expect(getInitialSubstepForPersonalInfo(getSubstepValues(draft, stored))).toBe(step);
});

describe('the flow', () => {
    // A draft left by an earlier test would change the starting step.
    beforeEach(() => Korund.set(KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT, null));
    testPages({records: () => ({})}, [
        [
            'a question leads to the next one, and back',
            PersonalInfoPage,
            ['textbox Legal first name = Ada', 'textbox Legal last name = Okafor', 'button Next', "heading What's your date of birth?", 'button Back'],
            [],
            '',
        ],
    ]);
});
