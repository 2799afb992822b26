/*
 * Checks what is left on the device when the server refuses a change to the profile. A table pairs
 * each command with the call that should send it and with the paths where an error may remain, and
 * testWriters gets it together with fill, which prepares the stored state. The last test goes
 * through tryRefused itself, because its call must leave no difference at all. The import of
 * serverAddress stands first so that it is evaluated before the app's own modules.
 */
import '../../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setLocale} from '@/libs/actions/Locale';
import {updateTheme} from '@/libs/actions/Theme';
import {ADA, aWorkspace, signInWith} from '../../../../../tests/builders';
import {testWriters} from '../../../../../tests/network/refusals/testWriters';
import {tryRefused} from '../../../../../tests/network/testApp';
import {clearCustomStatus} from '../clearCustomStatus';
import * as profile from '.';

const OWN = ADA.login ?? '';
const OTHER = 'ada@home.example';
/**
 * These three build dotted paths into the stored records, down to the error of one field.
 */
const details = (field: string) => `personalDetailsList.${ADA.accountID}.errorFields.${field}`;
const privateDetails = (field: string) => `privatePersonalDetails.errorFields.${field}`;
/**
 * The login contains a dot itself, so splitting such a path at its dots would not give back the
 * keys.
 */
const login = (field: string) => `loginList.${OTHER}.errorFields.${field}`;

/**
 * The rows below rely on this state. There are two validated logins, so that the second can become
 * the default or be deleted, and the theme "light", the locale "en" and the muted "web" match the
 * earlier values that some rows pass in.
 */
async function fill(): Promise<void> {
    await signInWith({workspaces: [aWorkspace()]}, ADA);
    // Merged, not set, so that the people signInWith has stored stay beside this status.
    await Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[ADA.accountID]: {status: {text: 'Here', emojiCode: '🏠', clearAfter: ''}}});
    await Korund.multiSet({
        [KORUNDKEYS.PREFERRED_THEME]: 'light',
        [KORUNDKEYS.NVP_PREFERRED_LOCALE]: 'en',
        [KORUNDKEYS.ACCOUNT]: {primaryLogin: OWN, validated: true, isLoading: false},
        [KORUNDKEYS.LOGIN_LIST]: {[OWN]: {partnerUserID: OWN, validatedDate: '2026-01-01'}, [OTHER]: {partnerUserID: OTHER, validatedDate: '2026-01-02'}},
        [KORUNDKEYS.PRIVATE_PERSONAL_DETAILS]: {phoneNumber: '+12025550100', addresses: []},
        [KORUNDKEYS.NVP_MUTED_PLATFORMS]: {web: true},
        [KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE]: {creator: OWN, delegate: 'ben@example.com'},
    });
}

// A row is a command, a call and any number of error paths. The legal name has two paths because
// both of its fields are changed by one command. Theme and locale have none, so for them no error
// field is named. Muting is tried in the direction that removes an entry: {web: true} becomes an
// empty record, which a refusal has to fill again.
testWriters(fill, [
    [WRITE_COMMANDS.UPDATE_DISPLAY_NAME, () => profile.updateDisplayName('Augusta', 'King'), details('displayName')],
    [WRITE_COMMANDS.UPDATE_PRONOUNS, () => profile.updatePronouns('__predefined_sheHerHers'), details('pronouns')],
    [WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE, () => profile.updateSelectedTimezone('Asia/Tokyo'), details('timezone')],
    [WRITE_COMMANDS.UPDATE_STATUS, () => profile.updateCustomStatus({text: 'Away', emojiCode: '🌴'}), details('status')],
    [WRITE_COMMANDS.CLEAR_STATUS, () => clearCustomStatus(), details('status')],
    [WRITE_COMMANDS.UPDATE_USER_AVATAR, () => profile.updateAvatar({uri: 'cat.png', name: 'cat', customLedgerraAvatarID: 'cat'}), details('avatar')],
    [WRITE_COMMANDS.DELETE_USER_AVATAR, () => profile.deleteAvatar(), details('avatar')],
    [WRITE_COMMANDS.UPDATE_LEGAL_NAME, () => profile.updateLegalName('Augusta', 'King'), privateDetails('legalFirstName'), privateDetails('legalLastName')],
    [WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH, () => profile.updateDateOfBirth('1990-12-10'), privateDetails('dob')],
    [WRITE_COMMANDS.UPDATE_PHONE_NUMBER, () => profile.updatePhoneNumber('+12025550143'), privateDetails('phoneNumber')],
    [
        WRITE_COMMANDS.UPDATE_HOME_ADDRESS,
        () =>
            profile.updateAddress({
                addressLine1: '1 Main St',
                addressLine2: '',
                city: 'Leeds',
                state: 'Leeds',
                zipPostCode: 'LS1 4AP',
                country: CONST.COUNTRY.GB,
            }),
        privateDetails('addresses'),
    ],
    [WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT, () => profile.setContactMethodAsDefault(OTHER), login('defaultLogin')],
    [WRITE_COMMANDS.DELETE_CONTACT_METHOD, () => profile.deleteContactMethod(OTHER), login('deletedLogin')],
    [WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE, () => profile.togglePlatformMute('web', {web: true}), 'account.errorFields.mutedPlatforms'],
    [WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION, () => profile.updateNewsletterSubscription(true), 'account.errorFields.isSubscribedToNewsletter'],
    [WRITE_COMMANDS.UPDATE_THEME, () => updateTheme('dark', 'light')],
    [WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE, () => setLocale('de', 'en')],
]);

test('a teacher whose principal is refused keeps no trace of the workspace', async () => {
    const principal = {firstName: 'Ida', lastName: 'Rhodes', partnerUserID: 'ida@school.example'};
    // The call gets the principal, the workspace's ID and a third argument, "77", and the refusal
    // comes from tryRefused.
    const {differences} = await tryRefused(() => profile.addSchoolPrincipal(principal, CONST.CLASSMEND.TEST_POLICY_ID, '77'));
    // An empty list is stricter than the rows above: not even an error may remain, as there would
    // be no workspace left to show it on.
    expect(differences).toEqual([]);
});
