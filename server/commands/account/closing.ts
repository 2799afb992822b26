import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isRunByOwnerAlone} from '@/libs/model/PolicyUtils/facts/leaving';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, Report} from '@/types';
import type {Account} from '../../accounts/Accounts';
import {describeDelegates} from '../../accounts/describeAccount';
import {endSetUp} from '../../records/banks/accountRemoval';
import {listSharesWith} from '../../records/banks/accountShares';
import {findSetUp} from '../../records/banks/bankSetUps';
import {findBillingCard} from '../../records/banks/paymentCards';
import {takeBack} from '../../records/banks/sharedAccounts';
import {getWalletBalance, hasMoneyOnItsWay} from '../../records/banks/transfers';
import {escapeHTML} from '../../records/builders';
import {tellAsDovetta} from '../../records/chats/assistant';
import {closeChat} from '../../records/chats/closedChats';
import {endStandIns} from '../../records/people/vacations';
import {formatMoney, getAmountDue} from '../../records/reports/moneyReports';
import {leaveDomains} from '../../records/workspaces/domains';
import {passOnSubscription} from '../../records/workspaces/subscriptions';
import {addMembers, updateAdminPlaces} from '../../records/workspaces/workspace';
import {getWords} from '../../words';
import type {Call} from '../command';
import {Refusal} from '../Refusal';
import {removeMembers} from '../workspace/members';

const {ADMIN} = CONST.POLICY.ROLE;
const {TYPE} = CONST.REPORT;

const listOwnedWorkspaces = ({accountID, store}: Pick<Call, 'accountID' | 'store'>): Policy[] =>
    store.listPoliciesOf(accountID).flatMap((policyID) => {
        const policy = store.getPolicy(policyID);
        return policy?.ownerAccountID === accountID ? policy : [];
    });

/** Who was invited as an admin and has never shown that the address is theirs can't run a workspace. */
function withoutStrangers({accounts}: Call, policy: Policy): Policy {
    const people = Object.entries(policy.employeeList ?? {}).filter(([login]) => accounts.findByLogin(login)?.isValidated);
    return {...policy, employeeList: Object.fromEntries(people)};
}

/** What belongs to an account, or is owed by it, for the one who lets it go into another. */
export function listHoldings({records, store}: Pick<Call, 'records' | 'store'>, accountID: number): string[] {
    const reports = store.listReportsOf(accountID).flatMap((reportID) => store.getReport(reportID) ?? []);
    const unpaid = reports.filter((report) => [TYPE.EXPENSE, TYPE.IOU].some((type) => type === report.type) && !isPaid(report) && getAmountDue(report) > 0);
    const writeDue = (report: Report) => formatMoney(getAmountDue(report), report.currency ?? CONST.CURRENCY.USD);
    const bill = store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED);
    const currency = findBillingCard(records.as(accountID))?.accountData?.currency ?? CONST.CURRENCY.USD;
    const balance = getWalletBalance(store, accountID);
    return [
        ...(balance > 0 ? [`${formatMoney(balance, CONST.CURRENCY.USD)} in the wallet`] : []),
        ...(bill ? [`${formatMoney(bill, currency)} owed for the subscription`] : []),
        ...unpaid.filter(({ownerAccountID}) => ownerAccountID === accountID).map((report) => `${writeDue(report)} that you haven't been paid`),
        ...unpaid.filter(({managerID, type}) => type === TYPE.IOU && managerID === accountID).map((report) => `${writeDue(report)} that you owe`),
        ...listOwnedWorkspaces({accountID, store}).map((policy) => `the workspace "${policy.name}"`),
    ];
}

/** Money would be lost with the account, or a workspace left to nobody. */
export function requireNothingLeft(call: Call): void {
    const {accountID, store} = call;
    const left = [
        ...(getWalletBalance(store, accountID) > 0 || hasMoneyOnItsWay(store, accountID) ? ['money in its wallet, or on its way there'] : []),
        ...listOwnedWorkspaces(call).flatMap((policy) => (isRunByOwnerAlone(withoutStrangers(call, policy)) ? `the workspace "${policy.name}"` : [])),
    ];
    if (left.length > 0) {
        throw Refusal.notAllowed(`This account still has ${left.join(', ')}.`, CONST.REFUSAL_REASON.ACCOUNT_IN_USE);
    }
}

/** A workspace whose owner goes belongs to another admin, who is told. */
function handOver(call: Call, policy: Policy): void {
    const {accountID, account, now, records, store} = call;
    const [login] =
        Object.entries(withoutStrangers(call, policy).employeeList ?? {}).find(([other, {role}]) => role === ADMIN && other !== account.login) ?? [];
    if (!login) {
        return;
    }
    // Nobody else pays from the account of somebody who goes.
    if (findSetUp(store, policy.id)?.ownerID === accountID) {
        endSetUp(records, policy.id, now);
    }
    const ownerAccountID = records.accountIDOf(login);
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id);
    records.merge(key, {owner: login, ownerAccountID});
    records.tell(ownerAccountID, mergeUpdate(key, {role: ADMIN}));
    updateAdminPlaces(records, policy, ownerAccountID);
    if (isPaidGroupPolicy(policy)) {
        passOnSubscription(records, accountID, ownerAccountID, now);
    }
    const words = getWords(store, ownerAccountID).workspaceIsYours(escapeHTML(store.getDetails(accountID).displayName ?? ''), escapeHTML(policy.name));
    tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), ownerAccountID, words, now);
}

/** Nobody would read there any more. The one with the assistant is nobody else's. */
function closeOwnChats({accountID, now, records, store}: Call): void {
    for (const report of store.listReportsOf(accountID).flatMap((reportID) => store.getReport(reportID) ?? [])) {
        const {chatType, parentReportID, participants = {}, type} = report;
        const isBetweenPeople = type === TYPE.CHAT && !chatType && !parentReportID && !participants[CONST.ACCOUNT_ID.DOVETTA];
        if (isBetweenPeople && Object.keys(participants).length <= 2) {
            closeChat(records, report, {reason: CONST.REPORT.ARCHIVE_REASON.ACCOUNT_CLOSED, now});
        }
    }
}

/**
 * What to press to be in the workspace again, or what to ask for where no code reaches the former address.
 *
 * @param policy none where nobody had invited that address. What comes there later waits as well.
 */
function tellOfWaitingPlace({accountID, accounts, now, records, store}: Call, policy: Policy | undefined, former: string): void {
    const address = `${CONST.NEW_LEDGERRA_URL}/settings/profile/contact-methods/details/${encodeURIComponent(former)}`;
    const write = (login: string) => escapeHTML(Str.removeSMSDomain(login));
    const {formerWaits, placeWaits} = getWords(store, accountID);
    const words = policy
        ? placeWaits(escapeHTML(policy.name), write(former), address, write(accounts.get(accountID).login))
        : formerWaits(write(former), address);
    tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), accountID, words, now);
}

/**
 * Somebody goes on under another address, and has never shown that the first was theirs. What others have given to that address was meant for its owner, and
 * stays behind: places in workspaces with all that hangs on them, and the right to act, to stand in or to look after a domain.
 *
 * @returns what gives the places to the address anew, once it is free, and tells the person how to have them back
 */
export function leaveInvitations(call: Call, {accountID, isValidated, login}: Account): () => void {
    const {accounts, database, now, records, store} = call;
    if (isValidated) {
        return () => {};
    }
    endStandIns(records, accountID, now);
    const invitations = store.listPoliciesOf(accountID).flatMap((policyID) => {
        const policy = store.getPolicy(policyID);
        const {role, submitsTo} = policy?.employeeList?.[login] ?? {};
        return policy && policy.ownerAccountID !== accountID ? {policy, role, submitsTo} : [];
    });
    for (const {policy} of invitations) {
        removeMembers(call, policy, [login]);
    }
    leaveDomains(records, accountID);
    const owners = database.all<{ownerID: number}>('SELECT ownerID FROM delegates WHERE delegateID = ?', accountID);
    database.run('DELETE FROM delegates WHERE delegateID = ?', accountID);
    for (const {ownerID} of owners) {
        records.tell(ownerID, mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: describeDelegates({database}, ownerID)}));
    }
    return () => {
        for (const {policy, ...place} of invitations) {
            addMembers(records, store.getPolicy(policy.id) ?? policy, [{...accounts.ensure(login), ...place}], now);
            tellOfWaitingPlace(call, policy, login);
        }
        if (invitations.length === 0) {
            tellOfWaitingPlace(call, undefined, login);
        }
    };
}

/** Others take over what the person did, and still read what they wrote. */
export function leaveEverything(call: Call): void {
    const {accountID, account, now, records, store} = call;
    // Before somebody else gets the workspaces that pay from them.
    for (const share of listSharesWith(store, accountID)) {
        takeBack(records, share, now);
    }
    endStandIns(records, accountID, now);
    for (const policy of listOwnedWorkspaces(call)) {
        handOver(call, policy);
    }
    for (const policyID of store.listPoliciesOf(accountID)) {
        removeMembers(call, records.policy(policyID), [account.login]);
    }
    leaveDomains(records, accountID);
    closeOwnChats(call);
    // The name stays as it was known. The address may be somebody else's tomorrow.
    records.mergePerson(accountID, {...store.getDetails(accountID), login: ''});
}
