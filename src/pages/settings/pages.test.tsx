/*
 * Tests the settings pages through what a person does on them. A row for testPages gives a name, a
 * page, the steps to take, the requests expected, the place where the person ends up ('' where
 * they stay), and in some rows a part of the stored data expected afterwards. The objects records
 * and others supply the data to start from, and read picks what the last part is compared with.
 * Pages that need the current user's details are wrapped by asAda, which reads them from the same
 * store that the pages change.
 */
import {fireEvent, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {CurrentUserPersonalDetailsContext} from '@/hooks/account/useCurrentUserPersonalDetails';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, useKorund} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../tests/builders';
import {ADA, BEN} from '../../../tests/builders/people';
import {testPages} from '../../../tests/pages/testPages';
import {
    CloseAccountPage,
    ContactMethodDetailsPage,
    ContactMethodsPage,
    DisplayNamePage,
    KnowATeacherPage,
    LegalNamePage,
    NewContactMethodPage,
    PersonalAddressPage,
    PhoneNumberPage,
    ProfilePage,
    PronounsPage,
    StatusClearAfterPage,
    StatusPage,
    TimezoneSelectPage,
} from './profilePages';
import {AccountDetailsPage, TwoFactorAuthPage, VerifyPage} from './Security';

/** The page as the person sees it whose profile it is. */
function asAda<Props extends object>(Page: ComponentType<Props>) {
    // The details come from the store through a hook, so a name saved by the page reaches its
    // context as well. Nothing is rendered while they are missing, which spares the pages a
    // context without a person.
    return function OwnPage(props: Props) {
        const [people] = useKorund(KORUNDKEYS.PERSONAL_DETAILS_LIST);
        const details = people?.[ADA.accountID];
        return details ? (
            <CurrentUserPersonalDetailsContext value={{...details, email: details.login}}>
                <Page {...props} />
            </CurrentUserPersonalDetailsContext>
        ) : null;
    };
}

const OWN = ADA.login ?? '';
const OTHER = 'ada@home.example';
/**
 * The street holds two lines in one string. The address test expects them apart again, as
 * homeAddressStreet '1 Main St' and addressStreet2 'Floor 2'.
 */
const ADDRESS = {street: '1 Main St\nFloor 2', city: 'Austin', state: 'TX', zip: '78701', country: 'US', current: true};

/**
 * Both logins are confirmed here and OWN is the primary one. Tests that need another state spread
 * this object and replace a key, which replaces all that the key held: an ACCOUNT given as
 * {primaryLogin: OWN} is no longer validated.
 */
const others = {
    [KORUNDKEYS.ACCOUNT]: {primaryLogin: OWN, validated: true},
    [KORUNDKEYS.LOGIN_LIST]: {[OWN]: {partnerUserID: OWN, validatedDate: '2026-01-01'}, [OTHER]: {partnerUserID: OTHER, validatedDate: '2026-01-02'}},
    [KORUNDKEYS.PRIVATE_PERSONAL_DETAILS]: {legalFirstName: 'Ada', legalLastName: 'Novak', phoneNumber: '+12025550100', addresses: [ADDRESS]},
};
const records = () => ({workspaces: [aWorkspace()]});

describe('the profile', () => {
    // Public and private details are laid into one object, so a row can expect displayName,
    // legalFirstName or addresses alike. The private ones come last and would win if a key were in
    // both.
    const read = () => ({...Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[ADA.accountID], ...Korund.get(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS)});
    // Rows without a request check that a refused value leaves the old one in place, as '12'
    // leaves +12025550100. Where only one field is typed, the rest comes from the store: ' Augusta
    // ' is sent as 'Augusta' together with the stored 'Novak'. Moving to Dallas keeps the Austin
    // address in the list with current turned off and adds a second one that is current.
    testPages({records, others, read}, [
        ['a row opens its page', asAda(ProfilePage), ['button Legal name Ada Novak'], [], /legal-name$/],
        [
            'a name, without the blanks around it',
            asAda(DisplayNamePage),
            ['textbox First name =  Augusta ', 'button Save'],
            [['UpdateDisplayName', {firstName: 'Augusta', lastName: 'Novak'}]],
            /^back to .*profile$/,
            {displayName: 'Augusta Novak'},
        ],
        ['nobody is called Dovetta', asAda(DisplayNamePage), ['textbox First name = dovetta', 'button Save'], [], '', {displayName: 'Ada Novak'}],
        ['papers know Latin letters only', LegalNamePage, ['textbox Legal first name = Ада', 'button Save'], [], '', {legalFirstName: 'Ada'}],
        [
            'a phone number as it is dialled at home',
            PhoneNumberPage,
            ['textbox Phone number = (202) 555-0143', 'button Save'],
            [['UpdatePhoneNumber', {phoneNumber: '+12025550143'}]],
            /^back to .*profile$/,
        ],
        ['no phone number', PhoneNumberPage, ['textbox Phone number = 12', 'button Save'], [], '', {phoneNumber: '+12025550100'}],
        ['pronouns', asAda(PronounsPage), ['option She / her / hers'], [['UpdatePronouns', {pronouns: '__predefined_sheHerHers'}]], /^back to .*profile$/],
        [
            'another city and its postal code',
            PersonalAddressPage,
            ['textbox City = Dallas', 'textbox Zip code =  75201 ', 'button Save'],
            [['UpdateHomeAddress', {homeAddressStreet: '1 Main St', addressStreet2: 'Floor 2', addressState: 'TX', addressZipCode: '75201'}]],
            /^back to .*profile$/,
            {
                addresses: [
                    {...ADDRESS, current: false},
                    {city: 'Dallas', zip: '75201', current: true},
                ],
            },
        ],
        [
            'a mended letter of the city takes nothing away',
            PersonalAddressPage,
            ['textbox City = Austen', 'button Save'],
            [['UpdateHomeAddress', {homeAddressCity: 'Austen', addressState: 'TX', addressZipCode: '78701'}]],
            /^back to .*profile$/,
        ],
    ]);
    // A group of its own, since the zone has to be chosen by hand beforehand. The search 'york
    // america' has to find America/New_York although its words are in the other order and the
    // slash and the underscore are not typed. The request carries the zone as a JSON string, while
    // the store keeps an object.
    testPages(
        {
            records,
            others: {...others, [KORUNDKEYS.PERSONAL_DETAILS_LIST]: {[ADA.accountID]: {...ADA, timezone: {automatic: false, selected: 'Europe/Rome'}}}},
            read,
        },
        [
            [
                'a zone, found by what stands between its signs',
                asAda(TimezoneSelectPage),
                ['textbox Timezone = york america', 'option America/New_York'],
                [['UpdateSelectedTimezone', {timezone: '{"selected":"America/New_York"}'}]],
                /^back to .*timezone$/,
                {timezone: {automatic: false, selected: 'America/New_York'}},
            ],
        ],
    );
});

describe('two-factor authentication', () => {
    // The account already holds codes from an unfinished set-up. Opening the page is the whole
    // test: no steps, no request, and the same codes afterwards. If they were dropped, read would
    // give 'none'.
    const account = {...others[KORUNDKEYS.ACCOUNT], recoveryCodes: 'old1, old2', twoFactorAuthSecretKey: 'OLD'};
    testPages({records, others: {...others, [KORUNDKEYS.ACCOUNT]: account}, read: () => ({codes: Korund.get(KORUNDKEYS.ACCOUNT)?.recoveryCodes ?? 'none'})}, [
        // They may be in somebody's password manager already.
        ['a set-up that was interrupted goes on with the same codes', TwoFactorAuthPage, [], [], '', {codes: 'old1, old2'}],
    ]);
    // Here the account has an error and no codes. A step can also be a function, which lets the
    // row check the message before it presses the button that leaves the page.
    const ended = {...others[KORUNDKEYS.ACCOUNT], errors: {1: 'accessErrors.setUpElsewhere'}};
    testPages({records, others: {...others, [KORUNDKEYS.ACCOUNT]: ended}}, [
        [
            'a set-up that was begun anew elsewhere says so, and leads to the new codes',
            VerifyPage,
            [() => void expect(screen.getByText(/^You've started again on another device/)).toBeTruthy(), 'button Go back'],
            [],
            /^back to .*two-factor-auth/,
        ],
    ]);
});

describe('contact methods', () => {
    // A new default login has to reach the session's email and the workspace as well as its own
    // page, so read returns these next to the list of logins.
    const read = () => ({
        logins: Korund.get(KORUNDKEYS.LOGIN_LIST),
        email: Korund.get(KORUNDKEYS.SESSION)?.email,
        workspace: Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
    });
    // OTHER is typed in capitals and still has to count as the login that is there already, so
    // nothing is sent and the page stays. The number 2025550143 is typed without a country code
    // and reaches the confirm page as 12025550143.
    testPages({records, others, read}, [
        ['a new one', ContactMethodsPage, ['button New contact method'], [], /contact-methods\/new/],
        ['one that is there already', NewContactMethodPage, [`textbox Email/Phone number = ${OTHER.toUpperCase()}`, 'button Add'], [], ''],
        [
            'a number as it is dialled at home',
            NewContactMethodPage,
            ['textbox Email/Phone number = 2025550143', 'button Add'],
            [],
            /new\/.*12025550143.*confirm/,
        ],
    ]);
    testPages({records, others, read, params: {contactMethod: encodeURIComponent(OTHER)}}, [
        [
            'another default one, by which workspaces know the person too',
            ContactMethodDetailsPage,
            ['button Set as default'],
            [['SetContactMethodAsDefault', {partnerUserID: OTHER}]],
            /^back to .*contact-methods$/,
            {email: OTHER, workspace: {owner: OTHER, employeeList: {[OTHER]: {email: OTHER}}}},
        ],
        [
            'one less',
            ContactMethodDetailsPage,
            ['button Remove', 'button Yes, continue'],
            [['DeleteContactMethod', {partnerUserID: OTHER}]],
            /^back to .*contact-methods$/,
            {logins: {[OTHER]: {pendingFields: {deletedLogin: 'delete'}}}},
        ],
    ]);
});

describe('an address that was never confirmed', () => {
    // An empty validatedDate is what sets these logins apart from the confirmed ones in others.
    const unconfirmed = (login: string) => ({[login]: {partnerUserID: login, validatedDate: ''}});
    const both = {...others, [KORUNDKEYS.ACCOUNT]: {primaryLogin: OWN}, [KORUNDKEYS.LOGIN_LIST]: {...unconfirmed(OWN), ...unconfirmed(OTHER)}};
    // There are no steps, so the expected request can only come from opening the page.
    testPages({records, others: both, params: {contactMethod: encodeURIComponent(OTHER)}}, [
        [
            'gets a code as soon as its page opens',
            ContactMethodDetailsPage,
            [],
            [['RequestContactMethodValidateCode', {email: OTHER, shouldKeepLast: true}]],
            '',
        ],
    ]);
    // A function, so that the row is looked up when the step runs and the page is there, not while
    // the table is being built.
    const pressRow = () => fireEvent.click(screen.getByText(OTHER));
    testPages({records, others: both}, [['opens its page', ContactMethodsPage, [pressRow], [], /details/]]);
    // The same press as above, with one difference in the data: the workspace belongs to BEN. That
    // alone changes the target from the details of the login to verify-account.
    testPages({records: () => ({workspaces: [aWorkspace({ownerAccountID: BEN.accountID})]}), others: both}, [
        ['comes after the one that others have invited', ContactMethodsPage, [pressRow], [], /verify-account/],
    ]);
});

describe('a status', () => {
    // The saved status and the draft are read apart, because choosing an end changes the draft and
    // sends no request.
    const read = () => ({status: Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[ADA.accountID]?.status, draft: Korund.get(KORUNDKEYS.CUSTOM_STATUS_DRAFT)});
    // The pattern for the custom time takes 5:30 PM as well as 11:05 AM, and its \s accepts a
    // no-break space before the AM or PM. The end of today is matched by its time only, so the row
    // holds on whatever day it runs.
    testPages({records, others, read}, [
        [
            'a text gets an emoji',
            asAda(StatusPage),
            ['textbox Message = At lunch', 'button Save'],
            [['UpdateStatus', {text: 'At lunch', emojiCode: '💬', clearAfter: ''}]],
            /profile$/,
        ],
        [
            'an end at a time of their own, which reads like the others',
            StatusClearAfterPage,
            ['option Custom', () => void expect(screen.getByText(/^\d{1,2}:\d\d\s[AP]M$/)).toBeTruthy(), 'button Save'],
            [],
            /status$/,
        ],
        [
            'an end, on the clock of the device',
            StatusClearAfterPage,
            ['option Today, Until today at 11:59 PM', 'button Save'],
            [],
            /status$/,
            {draft: {clearAfter: expect.stringMatching(/23:59:59$/)}},
        ],
    ]);
    // This list replaces the seeded one, so that Ada has a status to clear. Afterwards the draft
    // must propose the end of today, as buildClearedDraft does.
    const people = {[ADA.accountID]: {accountID: ADA.accountID, status: {text: 'At lunch', emojiCode: '💬', clearAfter: ''}}};
    const endOfToday = expect.stringMatching(/23:59:59$/);
    testPages({records, others: {...others, [KORUNDKEYS.PERSONAL_DETAILS_LIST]: people}, read}, [
        ['that is cleared', asAda(StatusPage), ['button Clear status'], [['ClearStatus', {}]], /profile$/, {draft: {clearAfter: endOfToday}}],
    ]);
    // A draft with an empty text counts as cleared, and its end in 2020 is over, so getClearAfter
    // gives the end of today instead. The expected request leaves the hour open, because a shift
    // by whole hours turns 23:59:59 into, say, 21:59:59 and keeps the rest. With nothing typed, no
    // request may follow.
    const cleared = {text: '', emojiCode: '', clearAfter: '2020-01-01 23:59:59'};
    testPages({records, others: {...others, [KORUNDKEYS.CUSTOM_STATUS_DRAFT]: cleared}, read}, [
        [
            'after one that was cleared ends on its day',
            asAda(StatusPage),
            ['textbox Message = At lunch', 'button Save'],
            [['UpdateStatus', {text: 'At lunch', emojiCode: '💬', clearAfter: expect.stringMatching(/:59:59/)}]],
            /profile$/,
        ],
        ['after that is none when nothing is typed', asAda(StatusPage), ['button Save'], [], /profile$/],
    ]);
    // This draft has no text at all, so isCleared is false: undefined is not ''. getClearAfter
    // therefore returns the time in 2020 as it is, and both pages have to refuse it and stay open.
    testPages({records, others: {...others, [KORUNDKEYS.CUSTOM_STATUS_DRAFT]: {clearAfter: '2020-01-01 10:00:00'}}, read}, [
        ['that is over already', asAda(StatusPage), ['textbox Message = At lunch', 'button Save'], [], ''],
        ['is not taken either', StatusClearAfterPage, ['button Save'], [], ''],
    ]);
});

describe('merging accounts', () => {
    // The flag says that a code was sent, as it would after leaving halfway. The page still has to
    // open at its first heading and not at the entry of a code.
    const left = {...others[KORUNDKEYS.ACCOUNT], getValidateCodeForAccountMerge: {validateCodeSent: true}};
    testPages({records, others: {...others, [KORUNDKEYS.ACCOUNT]: left}}, [
        ['a code from an earlier visit leads nowhere', AccountDetailsPage, ['heading Merge accounts'], [], ''],
    ]);
});

describe('leaving', () => {
    // The address typed is the second login, not the primary one, and in capitals. Both the choice
    // of login and the case have to make no difference to the refusal.
    testPages({records, others}, [
        [
            'nobody names themselves as the teacher they know',
            KnowATeacherPage,
            ['textbox First name = Ada', 'textbox Last name = Novak', `textbox Email or phone number = ${OTHER.toUpperCase()}`, 'button Submit'],
            [],
            '',
        ],
    ]);
    testPages({records, others: {...others, [KORUNDKEYS.NETWORK]: {isOffline: false}}}, [
        [
            'only who types their login closes the account',
            CloseAccountPage,
            ['textbox Your email address or phone number = ben@example.com', 'button Close account'],
            [],
            '',
        ],
    ]);
    // The confirmation has a button of the same name, so the row that goes through with it adds a
    // second press to these steps.
    const close = [`textbox Your email address or phone number = ${OWN}`, 'button Close account'];
    // Seeds no workspace, unlike records, so the rows below test closing an account without one.
    const alone = () => ({});
    testPages({records: alone, others: {...others, [KORUNDKEYS.NETWORK]: {isOffline: false}}}, [
        ['it is asked once more before that', CloseAccountPage, [...close, 'button Close account'], [['CloseAccount', {message: ''}]], ''],
    ]);
    testPages({records: alone, others: {...others, [KORUNDKEYS.NETWORK]: {isOffline: false}, [KORUNDKEYS.USER_WALLET]: {currentBalance: 50_000}}}, [
        ['and not while money is left in it', CloseAccountPage, close, [], ''],
    ]);
});
