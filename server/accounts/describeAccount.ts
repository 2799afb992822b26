import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund/types';
import type {Account as AccountRecord, Delegate, DelegateRole, LoginList} from '@/types';
import {isPublicDomain, listWorkspacesOfColleagues} from '../records/people/colleagues';
import {describePayer, getSingleSignOn} from '../records/workspaces/domains';
import {GUIDE} from '../records/workspaces/workspace';
import type {Services} from '../Services';
import type {Account} from './Accounts';

type Source = Pick<Services, 'accounts' | 'database' | 'store'>;

type DelegateRow = {login: string; role: DelegateRole};

/** What the app knows about the account that it is signed in to. `actorID` is somebody else when a delegate acts for the owner. */
export function describeAccount(source: Source, account: Account, actorID: number = account.accountID): KorundUpdate[] {
    const singleSignOn = getSingleSignOn(source, account);
    const record: AccountRecord = {
        primaryLogin: account.login,
        validated: Boolean(account.isValidated),
        accountExists: true,
        ...(source.store.listPoliciesOf(account.accountID).some((policyID) => source.store.getPolicy(policyID)?.ownerAccountID === account.accountID) && {
            guideDetails: GUIDE,
        }),
        isFromPublicDomain: isPublicDomain(account.login),
        hasAccessibleDomainPolicies: listWorkspacesOfColleagues(source, account, true).length > 0,
        isAccountLocked: Boolean(account.isLocked),
        requiresTwoFactorAuth: Boolean(account.isTwoFactorOn),
        isSAMLEnabled: singleSignOn !== 'off',
        isSAMLRequired: singleSignOn === 'required',
        delegatedAccess: {
            ...describeDelegates(source, account.accountID),
            ...(actorID !== account.accountID && {delegate: source.accounts.get(actorID).login}),
        },
    };
    return [
        {korundMethod: 'merge', key: KORUNDKEYS.ACCOUNT, value: record},
        {korundMethod: 'merge', key: KORUNDKEYS.LOGIN_LIST, value: describeLogins(source, account)},
        {korundMethod: 'merge', key: KORUNDKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, value: {isLocked: Boolean(account.isLocked)}},
        ...describePayer(source.store, account.accountID),
    ];
}

/** The two lists of the security page: who may act for this person, and for whom this person may act. */
export function describeDelegates({database}: Pick<Source, 'database'>, accountID: number): {delegates: Delegate[]; delegators: Delegate[]} {
    const delegates = database.all<DelegateRow>(
        'SELECT login, role FROM delegates JOIN accounts ON accountID = delegateID WHERE ownerID = ? ORDER BY login',
        accountID,
    );
    const delegators = database.all<DelegateRow>(
        'SELECT login, role FROM delegates JOIN accounts ON accountID = ownerID WHERE delegateID = ? ORDER BY login',
        accountID,
    );
    const toDelegate = ({login, role}: DelegateRow): Delegate => ({email: login, role});
    return {delegates: delegates.map(toDelegate), delegators: delegators.map(toDelegate)};
}

export function describeLogins({accounts}: Pick<Source, 'accounts'>, account: Account): LoginList {
    const logins = [{login: account.login, isValidated: account.isValidated}, ...accounts.otherLogins(account.accountID)];
    return Object.fromEntries(
        logins.map(({login, isValidated}) => [
            login,
            {partnerUserID: login, partnerName: CONST.LEDGERRA_PARTNER_NAME, validatedDate: isValidated ? CONFIRMED : ''},
        ]),
    );
}

/** The app only asks whether there is a date. */
const CONFIRMED = '2026-01-01 00:00:00';
