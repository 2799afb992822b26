/*
 * Sets up a ferry company with three people, a workspace, two domains and two company cards. The
 * people join first, then the workspace is created, then the main domain, which is verified and
 * given its sign-in settings. The cards come last because their funds are keyed by the workspace's
 * account ID and the domain's. The domain's settings are all stored under the accountID that
 * createDomain returns.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {saveBankAccount} from '../../records/banks/bankAccounts';
import {issueCard} from '../../records/cards/ledgerraCards';
import type {Records} from '../../records/Records';
import {addDomainAdmin, createDomain, verifyDomain} from '../../records/workspaces/domains';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';
import {join} from './coding';

const {POLICY, PRIVATE_LEDGERRA_CARD_SETTINGS, SAML_METADATA, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;

export const FERRIES_ID = 'FE221E50D5F60718';
export const FERRIES_DOMAIN = 'saltmarsh.example';
export const TOURS_DOMAIN = 'saltmarsh-tours.example';
export const CAPTAIN = 'signe@saltmarsh.example';
export const PURSER = 'jonas@saltmarsh.example';
/** No admin of the domain. */
export const DECKHAND = 'wen@saltmarsh.example';

/**
 * The entityID names who vouches for the sign-in, and Location is the page a browser is sent to.
 * With the HTTP-Redirect binding the request travels in the address of that page.
 */
export const FERRIES_METADATA = `<md:EntityDescriptor xmlns:md="urn:oasis:names:tc:SAML:2.0:metadata" entityID="https://id.saltmarsh.example">
  <md:IDPSSODescriptor protocolSupportEnumeration="urn:oasis:names:tc:SAML:2.0:protocol">
    <md:SingleSignOnService Binding="urn:oasis:names:tc:SAML:2.0:bindings:HTTP-Redirect" Location="https://id.saltmarsh.example/sso"/>
  </md:IDPSSODescriptor>
</md:EntityDescriptor>`;

/** The company's cards are paid for by two accounts: that of the workspace, and that of the company's domain. */
function addFunds(own: Records, domainID: number, ownerID: number, {ago, services: {secrets}}: Stage): void {
    const details = {isBusiness: true, additionalData: {country: CONST.COUNTRY.US, currency: CONST.CURRENCY.USD, bankName: 'Harbour Bank'}};
    // Read from the stored policy, so the workspace must have been created by now. Without it the
    // default ID would become the key of the first fund.
    const workspaceAccountID = own.store.getPolicy(FERRIES_ID)?.workspaceAccountID ?? CONST.DEFAULT_NUMBER_ID;
    own.merge(memberKey(POLICY, FERRIES_ID), {areLedgerraCardsEnabled: true});
    // Each row is one fund with its bank account, the name on that account and the title of its
    // card. The workspace pays for 'Galley' and the domain for 'Fuel'.
    for (const [fundID, bankAccountID, addressName, cardTitle] of [
        [workspaceAccountID, 75_118, 'Saltmarsh Ferries', 'Galley'],
        [domainID, 75_126, 'Saltmarsh Group', 'Fuel'],
    ] as const) {
        // The account number is made from the ID, 75118 or 75126, so two rows with different IDs
        // also differ here.
        saveBankAccount(own, {...details, bankAccountID, addressName, accountNumber: String(bankAccountID)}, ownerID);
        // Ties the fund to the bank account saved just above. Both funds prefer the same
        // workspace, though one of them belongs to the domain.
        own.merge(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, fundID), {paymentBankAccountID: bankAccountID, preferredPolicy: FERRIES_ID});
        const nameValuePairs = {
            cardTitle,
            limitType: CONST.LEDGERRA_CARD.LIMIT_TYPES.MONTHLY,
            unapprovedExpenseLimit: 150_000,
            isVirtual: true,
            issuedBy: ownerID,
        };
        // The owner holds both cards as well as having issued them, and both are open from the
        // start.
        issueCard(own, secrets, {policyID: FERRIES_ID, fundID, holderID: ownerID, state: CONST.LEDGERRA_CARD.STATE.OPEN, nameValuePairs}, ago(0));
    }
}

/** A ferry company whose people can sign in on a page of its own. The domain of its tours is still to be verified. */
export const addFerries: DemoArea = (stage) => {
    const {records, ago} = stage;
    const owner = join(stage, CAPTAIN, 'Signe', 'Halvorsen');
    const purser = join(stage, PURSER, 'Jonas', 'Wirtz');
    const deckhand = join(stage, DECKHAND, 'Wen', 'Li');
    const own = records.as(owner.accountID);
    // Ten days after the three people joined, as join dates that fifty days ago.
    const created = ago(40 * DAY_MINUTES);
    const workspace = createWorkspace(own, {policyID: FERRIES_ID, name: 'Saltmarsh Ferries', currency: CONST.CURRENCY.USD, owner}, created);
    // The deckhand becomes a member of the workspace like the purser, but is not made an admin of
    // the domain below.
    addMembers(own, workspace, [purser, deckhand], created);
    own.merge(memberKey(POLICY, FERRIES_ID), {type: CONST.POLICY.TYPE.CORPORATE});

    const domain = createDomain(own, FERRIES_DOMAIN);
    // The purser is added as an admin by account ID, beside the owner whose records created the
    // domain.
    addDomainAdmin(own, domain.accountID, purser.accountID);
    verifyDomain(own, domain);
    // The metadata and the switch that turns on SAML sit under two different keys for the same
    // domain. Signing in on the company's own page needs both.
    own.merge(memberKey(SAML_METADATA, domain.accountID), {metaIdentity: FERRIES_METADATA});
    own.merge(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domain.accountID), {settings: {samlEnabled: true}});
    // Created and not passed to verifyDomain, which is what leaves this second domain unverified.
    createDomain(own, TOURS_DOMAIN);
    addFunds(own, domain.accountID, owner.accountID, stage);
};
