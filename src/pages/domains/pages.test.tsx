/*
 * Runs the domain pages against a prepared store, grouped by the state the domain is in. A row
 * names the case and the page, then gives the presses, the requests expected from them and where
 * the user ends up; an optional last entry is matched against what `read` returns. The groups
 * build on the same domain and change it by spreading, so an edit of the shared constants reaches
 * nearly all of them.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace} from '../../../tests/builders';
import {ADA, BEN} from '../../../tests/builders/people';
import {testPages} from '../../../tests/pages/testPages';
import {
    AddDomainPage,
    DomainAccessRestrictedPage,
    DomainAddedPage,
    DomainAddPrimaryContactPage,
    DomainAdminsPage,
    DomainAdminsSettingsPage,
    DomainSamlPage,
    WorkspacesDomainVerifiedPage,
    WorkspacesVerifyDomainPage,
} from '.';

const {DOMAIN, LEDGERRA_ADMIN_ACCESS_PREFIX, SAML_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
/**
 * A number in the store and in requests, but a string in the route, which is why `params` converts
 * it.
 */
const ID = 5;
const key = memberKey(DOMAIN, ID);
const domainName = 'tidewater.example';
/**
 * Admins are entries of the domain itself: a key with the prefix and any ending, here `a` and `b`,
 * with the account ID as value. Setting such an entry to null takes the admin away, as later
 * groups do.
 */
const domain = {
    accountID: ID,
    email: `+@${domainName}`,
    [`${LEDGERRA_ADMIN_ACCESS_PREFIX}a`]: ADA.accountID,
    [`${LEDGERRA_ADMIN_ACCESS_PREFIX}b`]: BEN.accountID,
};
/**
 * `samlEnabled` must be true for the switch that requires SAML to appear at all. ADA as the
 * contact gives the contact rows both a current choice and, in BEN, another one.
 */
const settings = {[memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, ID)]: {settings: {technicalContactEmail: ADA.login, samlEnabled: true}}};
const common = {records: () => ({workspaces: [aWorkspace()], people: [ADA, BEN]}), params: {domainAccountID: String(ID)}};

// No metadata is stored at first, so requiring SAML sends nothing and leaves an error in the
// domain record, which `read` returns. The row after it saves `<xml>` first, and then the same
// switch sends its request.
describe('of a verified domain', () => {
    testPages({...common, others: {[key]: {...domain, validated: true}, ...settings}, read: () => Korund.get(key)}, [
        ['sign-in on the own page ends', DomainSamlPage, ['switch Enable SAML login'], [['UpdateSAMLEnabled', {enabled: false, domainName}]], ''],
        [
            'nothing is required without an identity provider',
            DomainSamlPage,
            ['switch Require SAML login'],
            [],
            '',
            {samlRequiredError: expect.objectContaining({})},
        ],
        [
            'metadata is saved, and then it can be required',
            DomainSamlPage,
            ['textbox Identity provider metadata = <xml>', 'button Save', 'switch Require SAML login'],
            [
                ['SetSAMLIdentity', {domainName, metaIdentity: '<xml>'}],
                ['UpdateSAMLRequired', {domainName, enabled: true}],
            ],
            '',
        ],
        ['the settings of the admins open', DomainAdminsPage, ['button More', 'menuitem Settings'], [], /admins\/settings$/],
        ['an admin opens', DomainAdminsPage, [`option ${BEN.displayName}`], [], new RegExp(`admins/${BEN.accountID}$`)],
        ['the contact opens', DomainAdminsSettingsPage, [`button Primary contact ${ADA.login}`], [], /primary-contact$/],
        [
            'the contact pays',
            DomainAdminsSettingsPage,
            ['switch Consolidated domain billing'],
            [['ToggleConsolidatedDomainBilling', {domainAccountID: ID, domainName, enabled: true}]],
            '',
        ],
        [
            'another contact',
            DomainAddPrimaryContactPage,
            [`option ${BEN.displayName}`],
            [['SetTechnicalContactEmail', {domainAccountID: ID, technicalContactAccountID: BEN.accountID}]],
            /^back to .*admins\/settings$/,
        ],
        ['the same contact', DomainAddPrimaryContactPage, [`option ${ADA.displayName}`], [], /^back to .*admins\/settings$/],
        ['a verified domain needs no second time', WorkspacesVerifyDomainPage, [], [], /verified$/],
    ]);
});

// `validated` is missing here, so the SAML page takes its unverified form, and the button of the
// feature list leads to verification.
describe('of a domain that is still to be verified', () => {
    testPages({...common, others: {[key]: {...domain, validateCode: 'code'}, ...settings}}, [
        ['single sign-on waits', DomainSamlPage, ['button Verify domain'], [], /saml\/verify$/],
        ['more admins wait', DomainAdminsPage, ['button Verify domain'], [], /saml\/verify$/],
        ['a new one leads on', DomainAddedPage, ['button Verify domain'], [], /5\/verify$/],
        ['it is not called verified', WorkspacesDomainVerifiedPage, [], [], /5\/verify$/],
    ]);
});

// With entry `a` gone the signed-in user is no longer an admin, though BEN still is. The settings
// page is a panel, so the wrapper dismisses it without a press.
describe('of a domain that others look after', () => {
    const others = {[key]: {...domain, [`${LEDGERRA_ADMIN_ACCESS_PREFIX}a`]: null}, [memberKey(SAML_METADATA, ID)]: {metaIdentity: '<xml>'}};
    testPages({...common, others}, [
        ['the settings close', DomainAdminsSettingsPage, [], [], /dismiss|close/i],
        ['what they do can be read', DomainAccessRestrictedPage, ['button Got it'], [], /dismiss|close/i],
    ]);
});

// Two records bear the same name: 5 is verified but not the user's, 6 has the user among its
// admins and is not verified. After the creation the way must lead to 6, so the lookup may not
// stop at the first domain with a fitting name.
describe('a domain that the company has already', () => {
    const others = {
        [KORUNDKEYS.ACCOUNT]: {validated: true},
        [KORUNDKEYS.NETWORK]: {isOffline: false},
        [key]: {...domain, validated: true, [`${LEDGERRA_ADMIN_ACCESS_PREFIX}a`]: null},
        [memberKey(DOMAIN, 6)]: {...domain, accountID: 6},
    };
    // Stands among the presses as a function and plays the part of the server's answer, writing
    // the success into the form once the button has been pressed.
    const succeed = () => Korund.merge(KORUNDKEYS.FORMS.CREATE_DOMAIN_FORM, {hasCreationSucceeded: true});
    const presses = [`textbox Domain name = ${domainName}`, 'button Continue', succeed];
    testPages({...common, others}, [['is claimed anew', AddDomainPage, presses, ['CreateDomain'], /domain\/6\//]]);
});

// Names that are refused before any request: the list of requests is empty and the message must be
// on the page. `read` returns the text of the whole document, as these errors are looked for on
// the screen and not in the store.
describe('a new domain', () => {
    const others = {[KORUNDKEYS.NETWORK]: {isOffline: false}};
    testPages({...common, others, read: () => ({text: document.body.textContent})}, [
        [
            'of everybody',
            AddDomainPage,
            ['textbox Domain name = gmail.com', 'button Continue'],
            [],
            '',
            {text: expect.stringContaining('You have entered a public domain. To continue, please enter a private domain.')},
        ],
        [
            'that is none',
            AddDomainPage,
            ['textbox Domain name = tidewater', 'button Continue'],
            [],
            '',
            {text: expect.stringContaining('You have entered an invalid domain. To continue, please enter a valid domain.')},
        ],
    ]);
});
