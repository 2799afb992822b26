import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, type KorundUpdate, type MergeInput, setUpdate} from '@/korund/types';
import type {ACHData} from '@/types';
import {Refusal} from '../../commands/Refusal';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {tellAsDovetta} from '../chats/assistant';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {describeForWorkspace, getOwnAccount, saveBankAccount} from './bankAccounts';

const {STATE} = CONST.BANK_ACCOUNT;
const KEY_START = 'bankSetUpOfWorkspace_';

/** How far a workspace is with the account from which it will pay. Any of its admins can go on with it, on any device. */
export type BankSetUp = {
    /** Whose account it is. */
    ownerID: number;
    achData: ACHData & {policyID: string; bankAccountID: number};
    triesLeft: number;
    /** When the bank will have looked at everything, in milliseconds. */
    reviewedAt?: number;
};

/** No device has a record under this key. */
const keyOf = (policyID: string) => `${KEY_START}${policyID}` as KorundKey<BankSetUp>;

export const findSetUp = (store: RecordStore, policyID: string): BankSetUp | undefined => store.get(keyOf(policyID));

/** For commands that name only the account. */
export function getSetUpOf(store: RecordStore, bankAccountID: number, isAllowed: (setUp: BankSetUp) => boolean): BankSetUp {
    const setUps = store.listKeys(KEY_START).flatMap((key) => store.get(key as KorundKey<BankSetUp>) ?? []);
    const setUp = setUps.find(({achData}) => achData.bankAccountID === bankAccountID);
    if (!setUp || !isAllowed(setUp)) {
        throw Refusal.notFound('bank account', bankAccountID);
    }
    return setUp;
}

/** A device shows the set-up of one workspace at a time. Only the one that asks is answered: another may be at the set-up of another workspace. */
export function showSetUp({accountID, store}: Records, achData: ACHData & {policyID: string}, triesLeft = 1): {korundData: KorundUpdate[]} {
    const shown = {achData, maxAttemptsReached: triesLeft === 0};
    store.setOwn(accountID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT, shown);
    return {korundData: [setUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, shown)]};
}

/** Keeps answers, and what the workspace and the account's owner see of them. */
export function changeSetUp(records: Records, setUp: BankSetUp, change: MergeInput<ACHData>, now: string, own: Partial<BankSetUp> = {}): BankSetUp {
    // The ID and the workspace of a set-up never change.
    const achData = mergeValues(setUp.achData, change) as BankSetUp['achData'];
    const next = {...setUp, ...own, achData};
    const {policyID, state, bankAccountID, accountNumber = '', addressName = '', bankName = '', country, currency} = achData;
    records.store.set(keyOf(policyID), next);
    // Somebody who looks at another workspace meanwhile must not find this one's answers there.
    const shownID = records.store.getOwn(records.accountID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData?.policyID;
    if (!shownID || shownID === policyID) {
        records.mergeOwn(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData: change});
    }
    const shown = records.store.getPolicy(policyID)?.achAccount;
    if (state && (state !== shown?.state || accountNumber !== shown.accountNumber)) {
        saveBankAccount(
            records,
            {
                ...{bankAccountID, accountNumber, addressName, state, isBusiness: true},
                additionalData: {bankName, country: country ?? CONST.COUNTRY.US, currency: currency ?? CONST.CURRENCY.USD, policyID},
            },
            setUp.ownerID,
        );
        const owner = records.store.accounts.get(setUp.ownerID).login;
        const achAccount = {...describeForWorkspace(getOwnAccount(records.as(setUp.ownerID), bankAccountID)), reimburser: owner};
        const isOpen = state === STATE.OPEN;
        const {REIMBURSEMENT_YES: reimbursementChoice} = CONST.POLICY.REIMBURSEMENT_CHOICES;
        changeWorkspace(records, policyID, {achAccount, ...(isOpen && {reimbursementChoice, reimburser: owner})}, now);
    }
    return next;
}

/** The workspace pays from nowhere, and the next set-up begins at the beginning. */
export function endSetUp(records: Records, policyID: string, now: string): void {
    const setUp = findSetUp(records.store, policyID);
    records.store.set(keyOf(policyID), undefined);
    if (setUp) {
        records.mergeOwn(KORUNDKEYS.BANK_ACCOUNT_LIST, {[setUp.achData.bankAccountID]: null}, setUp.ownerID);
    }
    if (records.store.getPolicy(policyID)?.achAccount) {
        changeWorkspace(records, policyID, {achAccount: null}, now);
    }
    records.setOwn(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, null);
}

/** The bank has looked at what it was sent. */
export function openReviewedAccounts(store: RecordStore, recordsOf: (accountID: number) => Records, time: number, now: string): void {
    for (const key of store.listKeys(KEY_START)) {
        const setUp = store.get(key as KorundKey<BankSetUp>);
        if (setUp?.reviewedAt && setUp.reviewedAt <= time && setUp.achData.state === STATE.VERIFYING) {
            const {accountNumber = '', policyID} = setUp.achData;
            changeSetUp(recordsOf(setUp.ownerID), setUp, {state: STATE.OPEN}, now, {reviewedAt: undefined});
            const workspace = escapeHTML(store.getPolicy(policyID)?.name ?? '');
            const words = getWords(store, setUp.ownerID).bankReady(workspace, accountNumber.slice(-4));
            tellAsDovetta(recordsOf(CONST.ACCOUNT_ID.DOVETTA), setUp.ownerID, words, now);
        }
    }
}
