import {CONST, PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Policy} from '@/types';
import type {Account, Accounts} from '../../accounts/Accounts';
import {idAfter, type RecordStore} from '../RecordStore';

type Source = {accounts: Accounts; store: RecordStore};

export const getDomain = (login: string) => Str.extractEmailDomain(login).toLowerCase();

export const isPublicDomain = (login: string) => PUBLIC_DOMAINS_SET.has(getDomain(login));

/** The companies at which somebody has an address. One that was never confirmed may be anybody's. */
function listCompanies({accounts}: Source, {accountID, login, isValidated}: Account, shouldTakeUnconfirmed: boolean): Set<string> {
    const logins = [{login, isValidated}, ...accounts.otherLogins(accountID)];
    return new Set(logins.filter((one) => (one.isValidated || shouldTakeUnconfirmed) && !isPublicDomain(one.login)).map((one) => getDomain(one.login)));
}

/** Nobody is led into the workspace of somebody who has only claimed to work there. */
const isOpenTo = ({accounts}: Source, companies: ReadonlySet<string>, {owner, type}: Policy) =>
    type !== CONST.POLICY.TYPE.PERSONAL && companies.has(getDomain(owner)) && !!accounts.findByLogin(owner)?.isValidated;

/** Only people with an address of the same company hear of a workspace at all. */
export function isOfColleagues(source: Source, account: Account, policy: Policy): boolean {
    return isOpenTo(source, listCompanies(source, account, false), policy);
}

/** Workspaces of colleagues in which somebody is not yet. To hear that there are some, no address has to be confirmed. */
export function listWorkspacesOfColleagues(source: Source, account: Account, shouldTakeUnconfirmed = false): Policy[] {
    const {store} = source;
    const companies = listCompanies(source, account, shouldTakeUnconfirmed);
    if (companies.size === 0) {
        return [];
    }
    return store.listKeys(KORUNDKEYS.COLLECTION.POLICY).flatMap((key) => {
        const policy = store.getPolicy(idAfter(key, KORUNDKEYS.COLLECTION.POLICY) ?? '');
        return policy && isOpenTo(source, companies, policy) && !store.getPolicyRole(policy.id, account.accountID) ? [policy] : [];
    });
}
