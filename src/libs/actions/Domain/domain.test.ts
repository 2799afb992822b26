import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {adminAccountIDsSelector, domainNameSelector} from '@/libs/model/selectors';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import * as domains from '.';

const {DOMAIN, DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS, LEDGERRA_ADMIN_ACCESS_PREFIX, SAML_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const ID = 5;
const domainName = 'tidewater.example';
const getDomain = () => Korund.get(memberKey(DOMAIN, ID));

const fill = () =>
    Korund.update([
        setUpdate(memberKey(DOMAIN, ID), {accountID: ID, email: `+@${domainName}`, [`${LEDGERRA_ADMIN_ACCESS_PREFIX}own`]: '1'}),
        setUpdate(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, ID), {settings: {technicalContactEmail: 'ada@tidewater.example'}}),
        setUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {7: {accountID: 7, login: 'ben@tidewater.example'}}),
    ]);

setUpTestApp();
beforeEach(fill);

/** The settings and what is wrong with them. */
function readSettings() {
    const {samlEnabled, samlRequired, technicalContactEmail, useTechnicalContactBillingCard} =
        Korund.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, ID))?.settings ?? {};
    const {samlEnabledError, samlRequiredError, isSamlEnabledLoading, isSamlRequiredLoading} = getDomain() ?? {};
    const {technicalContactEmailErrors, useTechnicalContactBillingCardErrors} = Korund.get(memberKey(DOMAIN_ERRORS, ID)) ?? {};
    const errors = [samlEnabledError, samlRequiredError, technicalContactEmailErrors, useTechnicalContactBillingCardErrors];
    return {
        settings: [samlEnabled, samlRequired, technicalContactEmail, useTechnicalContactBillingCard].filter(Boolean),
        // An older refusal comes back with what was there before. Pages show the newest.
        errors: errors.flatMap((error) => getLatestErrorMessage({errors: error}) || []),
        isPending: !!isSamlEnabledLoading || !!isSamlRequiredLoading || Object.values(Korund.get(memberKey(DOMAIN_PENDING_ACTIONS, ID)) ?? {}).some(Boolean),
    };
}

const ADA = 'ada@tidewater.example';
const BEN = 'ben@tidewater.example';

test.each([
    [C.UPDATE_SAML_ENABLED, () => domains.setSamlEnabled({enabled: true, accountID: ID, domainName}), [true, ADA], 'domain.samlLogin.enableError'],
    [
        C.UPDATE_SAML_REQUIRED,
        () => domains.setSamlRequired({required: true, accountID: ID, domainName, metaIdentity: '<xml>'}),
        [true, ADA],
        'domain.samlLogin.enableError',
    ],
    [C.SET_TECHNICAL_CONTACT_EMAIL, () => domains.setPrimaryContact(ID, 7, BEN), [BEN], 'domain.admins.setPrimaryContactError'],
    [
        C.TOGGLE_CONSOLIDATED_DOMAIN_BILLING,
        () => domains.toggleConsolidatedDomainBilling(ID, domainName, true),
        [ADA, true],
        'domain.admins.consolidatedDomainBillingError',
    ],
])('%s shows at once, and goes back with its reason', async (command, act, shown, error) => {
    for (const [answer, errors] of [
        [{jsonCode: 403}, [error]],
        [{jsonCode: 403, reason: 'domainNotVerified'}, ['refusals.domainNotVerified']],
        [{jsonCode: 200}, []],
    ] as const) {
        server.answer(() => answer);
        act();
        expect(readSettings()).toEqual({settings: shown, errors: [], isPending: true});
        await settle();
        expect(readSettings()).toEqual({settings: errors.length ? [ADA] : shown, errors, isPending: false});
    }
    expect(server.received(command)).toHaveLength(3);
});

test('an admin who could not be added stays until the error is closed', async () => {
    server.answer(() => ({jsonCode: 403}));
    domains.addAdminToDomain(ID, 7, 'ben@tidewater.example', domainName);
    await settle();
    expect(adminAccountIDsSelector(getDomain())).toEqual([1, 7]);
    domains.clearAddAdminError(ID, 7);
    expect(adminAccountIDsSelector(getDomain())).toEqual([1]);

    // Accepted, the server's own entry stands in its place.
    server.answer(() => ({jsonCode: 200}));
    domains.addAdminToDomain(ID, 7, 'ben@tidewater.example', domainName);
    await settle();
    expect(adminAccountIDsSelector(getDomain())).toEqual([1]);
});

test('single sign-on is not required without an identity provider, and metadata that was refused leaves the former there', async () => {
    domains.setSamlRequired({required: true, accountID: ID, domainName, metaIdentity: ''});
    await settle();
    expect(server.received(C.UPDATE_SAML_REQUIRED)).toEqual([]);
    expect(Object.values(getDomain()?.samlRequiredError ?? {})).toEqual(['domain.samlLogin.requireWithEmptyMetadataError']);

    await Korund.merge(memberKey(SAML_METADATA, ID), {metaIdentity: '<xml>'});
    server.answer(() => ({jsonCode: 403, reason: 'wrongSAMLMetadata'}));
    domains.setSamlIdentity(ID, domainName, '<html>');
    expect(getDomain()?.samlRequiredError).toBeFalsy();
    await settle();
    const {metaIdentity, samlMetadataError} = Korund.get(memberKey(SAML_METADATA, ID)) ?? {};
    expect([metaIdentity, Object.values(samlMetadataError ?? {})]).toEqual(['<xml>', ['refusals.wrongSAMLMetadata']]);
});

test.each([
    ['the token', {jsonCode: 200, SCIMToken: 'scim_1'}, {state: 'value', value: 'scim_1'}],
    ['a reason', {jsonCode: 403, message: 'Not yours'}, {state: 'error', error: 'Not yours'}],
    ['no reason', {jsonCode: 403}, {state: 'error', error: "Couldn't fetch SCIM token"}],
])('whoever asks for the token gets %s', async (_name, answer, result) => {
    server.answer(() => answer);
    expect(await domains.getScimToken(domainName)).toEqual(result);
    expect(JSON.stringify(Object.values(Korund.getAll(SAML_METADATA)))).not.toContain('scim_1');
});

test('a record without an address has no name', () => {
    expect([domainNameSelector(undefined), domainNameSelector({accountID: 1, email: ''}), adminAccountIDsSelector(undefined)]).toEqual([
        undefined,
        undefined,
        [],
    ]);
    expect(adminAccountIDsSelector({accountID: 1, email: '', [`${LEDGERRA_ADMIN_ACCESS_PREFIX}1`]: null})).toEqual([]);
});
