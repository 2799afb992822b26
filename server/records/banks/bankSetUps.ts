import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeValues} from '@/korund/merge';
import {type KorundKey, type KorundUpdate, type MergeInput, mergeUpdate, setUpdate} from '@/korund/types';
import type {ACHData} from '@/types';
import {REFUSAL_CODE, Refusal} from '../../commands/Refusal';
import {getWords} from '../../words';
import {escapeHTML} from '../builders';
import {tellAsDovetta} from '../chats/assistant';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {changeWorkspace} from '../workspaces/workspaceRules';
import {describeForWorkspace, getOwnAccount, saveBankAccount} from './bankAccounts';

const {STATE} = CONST.BANK_ACCOUNT;
const UNFINISHED = [STATE.SETUP, STATE.PENDING, STATE.VERIFYING, STATE.LOCKED];
const KEY_START = 'bankSetUpOfWorkspace_';

/** How far a workspace is with the account from which it will pay. Any of its admins can go on with it, on any device. */
export type BankSetUp = {
    /** Whose account it is. */
    ownerID: number;
    /** Whether the workspace was theirs when they began. Otherwise the account is its owner's, once the workspace pays from another one. */
    isByOwner?: boolean;
    achData: ACHData & {policyID: string; bankAccountID: number};
    triesLeft: number;
    /** When the bank will have looked at everything, in milliseconds. */
    reviewedAt?: number;
};

/** No device has a record under this key. */
const keyOf = (policyID: string) => `${KEY_START}${policyID}` as KorundKey<BankSetUp>;

export const findSetUp = (store: RecordStore, policyID: string): BankSetUp | undefined => store.get(keyOf(policyID));

export const listSetUps = (store: RecordStore): BankSetUp[] => store.listKeys(KEY_START).flatMap((key) => store.get(key as KorundKey<BankSetUp>) ?? []);

/** Whether a company waits for the signature of somebody who was named by this address. */
export const isAskedToSign = (store: RecordStore, login: string): boolean =>
    listSetUps(store).some(({achData: {corpay = {}}}) => [corpay.signerEmail, corpay.secondSignerEmail].includes(login));

/** For commands that name only the account. */
export function getSetUpOf(store: RecordStore, bankAccountID: number, isAllowed: (setUp: BankSetUp) => boolean): BankSetUp {
    const setUp = listSetUps(store).find(({achData}) => achData.bankAccountID === bankAccountID);
    if (!setUp || !isAllowed(setUp)) {
        throw Refusal.notFound('bank account', bankAccountID);
    }
    return setUp;
}

/** Somebody else has finished it meanwhile. Their device is shown how far it is. */
export function requireUnfinished({achData}: BankSetUp, unfinished: ReadonlyArray<ACHData['state']> = UNFINISHED): void {
    if (achData.state && !unfinished.includes(achData.state)) {
        throw new Refusal(`The account is "${achData.state}" by now.`, {
            jsonCode: REFUSAL_CODE.NOT_ALLOWED,
            korundData: [mergeUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData})],
        });
    }
}

/** A device shows the set-up of one workspace at a time. Only the one that asks is answered: another may be at the set-up of another workspace. */
export function showSetUp({accountID, store}: Records, achData: ACHData & {policyID: string}, triesLeft = 1): {korundData: KorundUpdate[]} {
    const shown = {achData, maxAttemptsReached: triesLeft === 0};
    store.setOwn(accountID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT, shown);
    return {korundData: [setUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, shown)]};
}

/** Two admins may be at it at once, each on their own device. Somebody who looks at another workspace meanwhile must not find this one's answers there. */
function showToAdmins(records: Records, policyID: string, change: MergeInput<ACHData>): void {
    const {accountID, store} = records;
    for (const adminID of new Set([accountID, ...store.listPolicyAdmins(policyID)])) {
        const shownID = store.getOwn(adminID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData?.policyID;
        if (shownID === policyID || (!shownID && adminID === accountID)) {
            records.mergeOwn(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData: change}, adminID);
        }
    }
}

/** Whoever is at the set-up sees that it is over. */
export function showNoSetUp(records: Records, policyID: string): void {
    const {accountID, store} = records;
    for (const adminID of new Set([accountID, ...store.listPolicyAdmins(policyID)])) {
        if (store.getOwn(adminID, KORUNDKEYS.REIMBURSEMENT_ACCOUNT)?.achData?.policyID === policyID) {
            records.setOwn(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData: {policyID}}, adminID);
        }
    }
}

/**
 * Keeps answers, and what the workspace and the account's owner see of them.
 *
 * @returns what the device that has asked is told. The same person may be at another workspace with another device.
 */
export function changeSetUp(
    records: Records,
    setUp: BankSetUp,
    change: MergeInput<ACHData>,
    now: string,
    own: Partial<BankSetUp> = {},
): {korundData: KorundUpdate[]} {
    // The ID and the workspace of a set-up never change.
    const achData = mergeValues(setUp.achData, change) as BankSetUp['achData'];
    const {isByOwner = records.store.getPolicy(setUp.achData.policyID)?.ownerAccountID === setUp.ownerID} = setUp;
    const next = {...setUp, ...own, isByOwner, achData};
    const {policyID, state, bankAccountID, accountNumber = '', addressName = '', bankName = '', country, currency} = achData;
    records.store.set(keyOf(policyID), next);
    showToAdmins(records, policyID, change);
    const shown = records.store.getPolicy(policyID)?.achAccount;
    if (state && (state !== shown?.state || accountNumber !== shown.accountNumber)) {
        saveBankAccount(
            records,
            {
                bankAccountID,
                accountNumber,
                addressName,
                state,
                isBusiness: true,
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
    return {korundData: [mergeUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData})]};
}

/** A director who was asked to sign has another address. Whoever gets the old one has nothing to do with the company. */
export function renameSigner(records: Records, former: string, login: string): void {
    for (const setUp of listSetUps(records.store)) {
        const {corpay = {}, policyID} = setUp.achData;
        const named = (['signerEmail', 'secondSignerEmail'] as const).filter((name) => corpay[name] === former);
        if (named.length > 0) {
            const change = {corpay: Object.fromEntries(named.map((name) => [name, login]))};
            // As in `changeSetUp`.
            records.store.set(keyOf(policyID), {...setUp, achData: mergeValues(setUp.achData, change) as BankSetUp['achData']});
            showToAdmins(records.as(setUp.ownerID), policyID, change);
        }
    }
}

/** The set-up's answers stay, and the account is somebody else's from now on. */
export const giveSetUpTo = (store: RecordStore, setUp: BankSetUp, ownerID: number): void => store.set(keyOf(setUp.achData.policyID), {...setUp, ownerID});

export const forgetSetUp = (store: RecordStore, policyID: string): void => store.set(keyOf(policyID), undefined);

/** The bank has looked at what it was sent. */
export function openReviewedAccounts(store: RecordStore, recordsOf: (accountID: number) => Records, time: number, now: string): void {
    for (const key of store.listKeys(KEY_START)) {
        const setUp = store.get(key as KorundKey<BankSetUp>);
        if (setUp?.reviewedAt && setUp.reviewedAt <= time && setUp.achData.state === STATE.VERIFYING) {
            const {accountNumber = '', bankAccountID, currency, policyID} = setUp.achData;
            const policy = store.getPolicy(policyID);
            if (!policy) {
                // The workspace was deleted meanwhile.
                forgetSetUp(store, policyID);
                recordsOf(setUp.ownerID).mergeOwn(KORUNDKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: null}, setUp.ownerID);
                continue;
            }
            if (policy.outputCurrency !== currency) {
                // The workspace has changed its currency since, and has to name another account.
                changeSetUp(recordsOf(setUp.ownerID), setUp, {state: STATE.SETUP}, now, {reviewedAt: undefined});
                continue;
            }
            changeSetUp(recordsOf(setUp.ownerID), setUp, {state: STATE.OPEN}, now, {reviewedAt: undefined});
            const workspace = escapeHTML(policy.name);
            const words = getWords(store, setUp.ownerID).bankReady(workspace, accountNumber.slice(-4));
            tellAsDovetta(recordsOf(CONST.ACCOUNT_ID.DOVETTA), setUp.ownerID, words, now);
        }
    }
}
