import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund/types';
import type {Domain, DomainMember} from '@/types';
import type {Account, SingleSignOn} from '../../accounts/Accounts';
import {createToken} from '../../storage/Secrets';
import {listDomainAdmins} from '../audiences/audience';
import {getDomain} from '../people/colleagues';
import {idAfter, type RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {describePeople} from '../views';

const {DOMAIN, LEDGERRA_ADMIN_ACCESS_PREFIX, SHARED_NVP_PRIVATE_ADMIN_ACCESS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;

const listDomains = (store: RecordStore): Domain[] => store.listKeys(DOMAIN).flatMap((key) => store.get(memberKey(DOMAIN, idAfter(key, DOMAIN) ?? '')) ?? []);

/** Several people can claim a name, each with a record of their own, until one of them has proved that it is theirs. */
export function listClaims(store: RecordStore, name: string): Domain[] {
    return listDomains(store).filter(({email}) => getDomain(email) === name.toLowerCase());
}

export function findVerifiedDomain(store: RecordStore, name: string): Domain | undefined {
    return listClaims(store, name).find(({validated}) => validated);
}

type Company = {domain: Domain; settings: NonNullable<DomainMember['settings']>};
type Person = Pick<Account, 'accountID' | 'login'>;

/**
 * Where somebody has an address that is confirmed as theirs.
 *
 * @param hasConfirmedLogin whether the default counts too
 */
function listDomainNamesOf(store: RecordStore, {accountID, login}: Person, hasConfirmedLogin: boolean): Set<string> {
    const others = store.accounts.otherLogins(accountID).filter(({isValidated}) => isValidated);
    return new Set([...(hasConfirmedLogin ? [login] : []), ...others.map((other) => other.login)].map(getDomain));
}

/** The companies of these addresses. A private one as the default takes somebody out of none. */
function listCompaniesOf(store: RecordStore, person: Person, hasConfirmedLogin: boolean): Company[] {
    return [...listDomainNamesOf(store, person, hasConfirmedLogin)].flatMap((name) => {
        const domain = findVerifiedDomain(store, name);
        return domain ? {domain, settings: store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domain.accountID))?.settings ?? {}} : [];
    });
}

/**
 * Whether somebody is still of a company. Its address may stand beside their own long after they have left, so it counts only where they themselves,
 * or the owner of one of their workspaces, have it as the default or look after the domain.
 */
function isStillOf(store: RecordStore, accountID: number, domain: Domain): boolean {
    const isAtHome = (personID: number) =>
        listDomainAdmins(domain).includes(personID) || getDomain(store.accounts.get(personID).login) === getDomain(domain.email);
    return isAtHome(accountID) || store.listPoliciesOf(accountID).some((policyID) => isAtHome(store.getPolicy(policyID)?.ownerAccountID ?? accountID));
}

/** The company on whose page somebody signs in: one that requires it goes before one that offers it. To be sent there, no address has to be confirmed. */
export function findSignOnCompany(store: RecordStore, account: Person): Company | undefined {
    const companies = listCompaniesOf(store, account, true).filter(({domain, settings}) => settings.samlEnabled && isStillOf(store, account.accountID, domain));
    return companies.find(({settings}) => settings.samlRequired) ?? companies[0];
}

/**
 * How somebody may sign in. Their company decides, once the domain of their address is proved to be its own.
 *
 * @param codeAddress where a magic code would go
 */
export function getSingleSignOn({store}: {store: RecordStore}, account: Account, codeAddress = ''): SingleSignOn {
    if (account.singleSignOn !== 'off') {
        return account.singleSignOn;
    }
    const company = findSignOnCompany(store, account);
    if (!company) {
        return 'off';
    }
    const {domain, settings} = company;
    // When the company's page lets nobody in, somebody must be able to put it right. Whoever has left the company reads no mail there.
    const mayHaveCode = listDomainAdmins(domain).includes(account.accountID) && getDomain(codeAddress) === getDomain(domain.email);
    return settings.samlRequired && !mayHaveCode ? 'required' : 'offered';
}

/** Anybody can be named as an admin of a domain, and as its contact, without having been asked. Only somebody of the company pays for it. */
export function canPayFor(store: RecordStore, domain: Domain, contactID: number): boolean {
    const contact = store.accounts.find(contactID);
    return !!contact && listDomainAdmins(domain).includes(contactID) && listDomainNamesOf(store, contact, !!contact.isValidated).has(getDomain(domain.email));
}

/** Who pays for the workspaces of somebody: they themselves, unless the contact of their company's domain does so for everybody there. */
export function findPayer(store: RecordStore, ownerID: number): number {
    const owner = store.accounts.get(ownerID);
    const payers = listCompaniesOf(store, owner, !!owner.isValidated).flatMap(({domain, settings}) => {
        const contactID = store.accounts.findByLogin(settings.technicalContactEmail ?? '')?.accountID;
        return settings.useTechnicalContactBillingCard && contactID && canPayFor(store, domain, contactID) ? contactID : [];
    });
    return payers[0] ?? ownerID;
}

/** Tells an owner whether their company pays. Nothing for people without a subscription. */
export function describePayer(store: RecordStore, ownerID: number): KorundUpdate[] {
    const {NVP_PRIVATE_SUBSCRIPTION} = KORUNDKEYS;
    return store.getOwn(ownerID, NVP_PRIVATE_SUBSCRIPTION)
        ? [mergeUpdate(NVP_PRIVATE_SUBSCRIPTION, {isPaidByCompany: findPayer(store, ownerID) !== ownerID})]
        : [];
}

export function renameTechnicalContact(records: Records, former: string, login: string): void {
    for (const {accountID} of listDomains(records.store)) {
        const key = memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID);
        if (records.store.get(key)?.settings?.technicalContactEmail === former) {
            records.merge(key, {settings: {technicalContactEmail: login}});
        }
    }
}

/** The name of the field is not the one under which the app holds an admin who is just being added: that one goes with the answer. */
export function addDomainAdmin(records: Records, domainID: number, adminID: number): void {
    const {store} = records;
    const key = memberKey(DOMAIN, domainID);
    records.merge(key, {[`${LEDGERRA_ADMIN_ACCESS_PREFIX}admin${adminID}`]: adminID});
    records.mergeOwn(memberKey(SHARED_NVP_PRIVATE_ADMIN_ACCESS, domainID), true, adminID);
    const admins = listDomainAdmins(store.get(key));
    for (const accountID of admins) {
        records.tell(accountID, describePeople(store, admins));
    }
}

export function createDomain(records: Records, name: string): Domain {
    const {accountID: ownerID, store} = records;
    const {accountID} = store.accounts.ensure(`domain-${createToken()}`);
    const domain = {accountID, email: `+@${name.toLowerCase()}`, validated: false};
    records.merge(memberKey(DOMAIN, accountID), {...domain, [`${LEDGERRA_ADMIN_ACCESS_PREFIX}admin${ownerID}`]: ownerID});
    records.mergeOwn(memberKey(SHARED_NVP_PRIVATE_ADMIN_ACCESS, accountID), true, ownerID);
    records.merge(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID), {settings: {technicalContactEmail: store.getDetails(ownerID).login}});
    return domain;
}

function removeDomain(records: Records, domain: Domain): void {
    for (const adminID of listDomainAdmins(domain)) {
        records.setOwn(memberKey(SHARED_NVP_PRIVATE_ADMIN_ACCESS, domain.accountID), null, adminID);
    }
    records.remove(memberKey(DOMAIN, domain.accountID));
}

function replaceDomainAdmin(records: Records, domain: Domain, accountID: number, successorID: number): void {
    const {store} = records;
    if (!listDomainAdmins(domain).includes(successorID)) {
        addDomainAdmin(records, domain.accountID, successorID);
    }
    const settingsKey = memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domain.accountID);
    if (store.get(settingsKey)?.settings?.technicalContactEmail === store.getDetails(accountID).login) {
        records.merge(settingsKey, {settings: {technicalContactEmail: store.getDetails(successorID).login}});
    }
    const fields = Object.keys(domain).filter((field) => field.startsWith(LEDGERRA_ADMIN_ACCESS_PREFIX));
    const own = fields.filter((field) => Number(domain[field as keyof Domain]) === accountID);
    records.merge(memberKey(DOMAIN, domain.accountID), Object.fromEntries(own.map((field) => [field, null])));
    records.setOwn(memberKey(SHARED_NVP_PRIVATE_ADMIN_ACCESS, domain.accountID), null, accountID);
}

/**
 * For an account that is about to close. A domain never stays without an admin: nobody could let its people in any other way. So it goes with
 * the last one, and is there to be claimed anew.
 *
 * @param heirID who takes over, when two accounts become one
 */
export function leaveDomains(records: Records, accountID: number, heirID?: number): void {
    const {store} = records;
    for (const domain of listDomains(store)) {
        const admins = listDomainAdmins(domain);
        if (!admins.includes(accountID)) {
            continue;
        }
        const successorID = heirID ?? admins.find((adminID) => adminID !== accountID);
        if (successorID === undefined) {
            removeDomain(records, domain);
            continue;
        }
        replaceDomainAdmin(records, domain, accountID, successorID);
    }
}

/**
 * A claim has proved that the name is its own, and all others have lost theirs. Where the name was proved before, by somebody who may have left, its
 * domain keeps what was set up there, the company's cards too, and gets the admins of the claim.
 */
export function verifyDomain(records: Records, claim: Domain): void {
    const {accountID: ownID, store} = records;
    const claims = listClaims(store, getDomain(claim.email));
    const domain = claims.find(({validated}) => validated) ?? claim;
    for (const other of claims.filter(({accountID}) => accountID !== domain.accountID)) {
        removeDomain(records, other);
    }
    if (domain === claim) {
        records.merge(memberKey(DOMAIN, domain.accountID), {validated: true});
        return;
    }
    const newAdmins = listDomainAdmins(claim);
    for (const adminID of newAdmins) {
        addDomainAdmin(records, domain.accountID, adminID);
    }
    const policyIDs = new Set(newAdmins.flatMap((adminID) => store.listPoliciesOf(adminID)));
    for (const adminID of listDomainAdmins(domain)) {
        if (!store.listPoliciesOf(adminID).some((policyID) => policyIDs.has(policyID))) {
            replaceDomainAdmin(records, domain, adminID, ownID);
        }
    }
}
