import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Policy} from '@/types';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {tellAsDovetta} from '../chats/assistant';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {giveAccountTo} from './accountHeirs';
import {leaveSetUp} from './accountRemoval';
import {findShare, forgetShare, isServed, isStillDue, listShares, listSharesWith, saveShare} from './accountShares';
import {findSetUp, giveSetUpTo, listSetUps} from './bankSetUps';
import {endUse, getEnding, listFundsPaidFrom, showSharees, takeBack} from './sharedAccounts';

// Access to a company's money and papers ends with the role, however that has ended.

const {BANK_ACCOUNT_LIST, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const WALLET_PAGE = `${CONST.NEW_LEDGERRA_URL}/settings/wallet`;

/** Whom the former admin has let pay from their account for the workspace goes on doing so. Nobody else does, and nothing is paid into it any more. */
function partAccount(records: Records, bankAccountID: number, policy: Policy, accountID: number, now: string): void {
    const {store} = records;
    const {achAccount, id: policyID, invoice, name} = policy;
    const ending = getEnding(store, accountID, bankAccountID);
    if (!isServed(store, bankAccountID, policyID)) {
        endUse(records, bankAccountID, ending, policyID, now);
    } else if (!findShare(store, bankAccountID, accountID)) {
        if (invoice?.bankAccount?.transferBankAccountID === bankAccountID) {
            changeWorkspace(records, policyID, {invoice: {bankAccount: {transferBankAccountID: null}}}, now);
        }
        if (achAccount?.bankAccountID === bankAccountID || listFundsPaidFrom(store, bankAccountID).some((fund) => fund.policyID === policyID)) {
            const words = getWords(store, accountID).staysShared(escapeHTML(name), ending, WALLET_PAGE);
            tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), accountID, words, now);
        }
    }
}

/** The workspace keeps the account that an admin has set up for it, and lets go of what was the former admin's own and not shared there. */
function partAccounts(records: Records, policyID: string, accountID: number, now: string): void {
    const {store} = records;
    const policy = store.getPolicy(policyID);
    const setUp = findSetUp(store, policyID);
    if (!policy) {
        return;
    }
    const {owner} = policy;
    const {login} = store.accounts.get(accountID);
    if ([policy.reimburser, policy.achAccount?.reimburser].includes(login)) {
        changeWorkspace(records, policyID, {reimburser: owner, ...(policy.achAccount && {achAccount: {reimburser: owner}})}, now);
    }
    const hasSetUp = setUp?.ownerID === accountID;
    if (hasSetUp && !setUp.isByOwner && policy.ownerAccountID) {
        giveSetUpTo(store, {...setUp, isByOwner: true}, policy.ownerAccountID);
        giveAccountTo(records, setUp.achData.bankAccountID, accountID, policy.ownerAccountID, now);
    }
    for (const bankAccountID of Object.keys(store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {}).map(Number)) {
        partAccount(records, bankAccountID, policy, accountID, now);
    }
    // Any admin can make the company theirs, but not what was its owner's own.
    if (hasSetUp && setUp.isByOwner) {
        leaveSetUp(records, policyID, now);
    }
}

/**
 * @param formerAdmins the workspaces that each of them has managed
 * @returns those who manage one of them no longer
 */
export function endAccess(records: Records, formerAdmins: ReadonlyMap<number, ReadonlySet<string>>, now: string): number[] {
    const {store} = records;
    return [...formerAdmins].flatMap(([accountID, policyIDs]) => {
        const lost = [...policyIDs].filter((id) => store.getPolicyRole(id, accountID) !== CONST.POLICY.ROLE.ADMIN);
        for (const policyID of lost) {
            partAccounts(records, policyID, accountID, now);
            // What was answered for the set-up, with names, birthdays and addresses.
            if (store.getOwn(accountID, REIMBURSEMENT_ACCOUNT)?.achData?.policyID === policyID) {
                records.setOwn(REIMBURSEMENT_ACCOUNT, null, accountID);
            }
        }
        for (const share of listSharesWith(store, accountID).filter((one) => !isStillDue(store, one))) {
            takeBack(records, share, now);
        }
        return lost.length > 0 ? accountID : [];
    });
}

/** Two accounts have become one, and what one of them could pay from is the other's now. */
export function moveBankAccounts(records: Records, fromID: number): void {
    const {accountID, store} = records;
    const own = store.getOwn(accountID, BANK_ACCOUNT_LIST) ?? {};
    const hasDefault = Object.values(own).some(({isDefault}) => isDefault);
    for (const setUp of listSetUps(store).filter(({ownerID}) => ownerID === fromID)) {
        giveSetUpTo(store, setUp, accountID);
    }
    for (const [id, account] of Object.entries(store.getOwn(fromID, BANK_ACCOUNT_LIST) ?? {})) {
        const bankAccountID = Number(id);
        for (const share of listShares(store, bankAccountID).filter(({ownerID, shareeID}) => ownerID === fromID || shareeID === fromID)) {
            const moved = {...share, ...(share.ownerID === fromID ? {ownerID: accountID} : {shareeID: accountID})};
            forgetShare(store, share);
            if (moved.ownerID !== moved.shareeID) {
                saveShare(store, moved);
            }
            showSharees(records, bankAccountID, moved.ownerID);
        }
        // What one has shared with the other belongs to the person alone.
        if (!own[id]) {
            records.mergeOwn(BANK_ACCOUNT_LIST, {[id]: {...account, isDefault: !!account.isDefault && !hasDefault}});
        }
    }
    store.setOwn(fromID, BANK_ACCOUNT_LIST, undefined);
}
