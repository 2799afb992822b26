import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey} from '@/korund/types';
import type {Policy, PolicyOwnershipChangeChecks, ValueOf} from '@/types';
import {billing} from '../../outside/billing';
import {meets} from '../../outside/system';
import {addPaymentCard, findBillingCard} from '../../records/banks/paymentCards';
import {acceptConfirmedCard} from '../../records/banks/setupIntents';
import {chargeCard, clearDebt} from '../../records/workspaces/billing';
import {findPayer} from '../../records/workspaces/domains';
import {passOnSubscription} from '../../records/workspaces/subscriptions';
import {type Call, command} from '../command';
import {cardParameters} from '../money/paymentCards';
import {flag, id, number, optional} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';

const {AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, NO_BILLING_CARD, OWNER_OWES_AMOUNT, SUBSCRIPTION} =
    CONST.POLICY.OWNERSHIP_ERRORS;

type Check = ValueOf<typeof CONST.POLICY.OWNERSHIP_ERRORS>;

const MADE_UP_DEBT = 2500;

const getDebt = (store: Call['store'], accountID: number): number => store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED) ?? 0;
const getCurrency = (records: Call['records']): string => findBillingCard(records)?.accountData?.currency ?? CONST.CURRENCY.USD;

/** The first thing that stands in the way and has not been accepted, with what the app tells of it. */
function findCheck(services: Call, {owner, ownerAccountID = CONST.DEFAULT_NUMBER_ID}: Policy, accepted: PolicyOwnershipChangeChecks[string]) {
    const {accountID, records, store} = services;
    const ownerDebt = getDebt(store, ownerAccountID);
    // These are paid by the new owner's own card. Whatever comes later is billed to their company, if that pays for them.
    const hasDebts = ownerDebt > 0 || getDebt(store, accountID) > 0;
    const checks: Array<[check: Check, isOpen: () => boolean, details?: unknown]> = [
        [NO_BILLING_CARD, () => !findBillingCard(hasDebts ? records : records.as(findPayer(store, accountID)))],
        [HAS_FAILED_SETTLEMENTS, () => meets(services, billing, HAS_FAILED_SETTLEMENTS)],
        [AMOUNT_OWED, () => !accepted.shouldClearOutstandingBalance && (getDebt(store, accountID) > 0 || meets(services, billing, AMOUNT_OWED))],
        [FAILED_TO_CLEAR_BALANCE, () => !!accepted.shouldClearOutstandingBalance && meets(services, billing, FAILED_TO_CLEAR_BALANCE)],
        [
            OWNER_OWES_AMOUNT,
            () => !accepted.shouldTransferAmountOwed && (ownerDebt > 0 || meets(services, billing, OWNER_OWES_AMOUNT)),
            {ownerEmail: owner, amount: ownerDebt || MADE_UP_DEBT, currency: getCurrency(records.as(ownerAccountID))},
        ],
        [SUBSCRIPTION, () => !accepted.shouldTransferSubscription && meets(services, billing, SUBSCRIPTION), {ownerUserCount: 3, totalUserCount: 5}],
        [DUPLICATE_SUBSCRIPTION, () => !accepted.shouldTransferSingleSubscription && meets(services, billing, DUPLICATE_SUBSCRIPTION), owner],
    ];
    return checks.find(([, isOpen]) => isOpen());
}

function refuse(policyID: string, check: Check, details: unknown = 'true'): Refusal {
    const question: KorundUpdate = {
        korundMethod: 'merge',
        key: memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID),
        value: {errorFields: {changeOwner: {[check]: details}}},
    };
    return new Refusal(`"${check}" stands in the way of a new owner.`, {jsonCode: REFUSAL_CODE.NOT_ALLOWED, korundData: [question], keepsChanges: true});
}

/** The new owner's card pays what both have left open. */
function payDebts(call: Call, policyID: string, ownerAccountID: number): void {
    const {accountID, now, records, store} = call;
    for (const debtorID of [accountID, ownerAccountID]) {
        const debt = getDebt(store, debtorID);
        const debtor = records.as(debtorID);
        if (debt > 0) {
            if (chargeCard(call, records, debt, getCurrency(debtor), now)) {
                throw refuse(policyID, FAILED_TO_CLEAR_BALANCE);
            }
            clearDebt(debtor);
        }
    }
}

/** Makes an admin the owner, who pays for the workspace from then on. */
function takeOver(call: Call, policyID: string, accepted: PolicyOwnershipChangeChecks[string] = {}): void {
    const {account, accountID, records} = call;
    const policy = records.policyToManage(policyID);
    const formerOwnerID = policy.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID;
    if (formerOwnerID === accountID) {
        return;
    }
    const [check, , details] = findCheck(call, policy, accepted) ?? [];
    if (check) {
        throw refuse(policyID, check, details);
    }
    payDebts(call, policyID, formerOwnerID);
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {owner: account.login, ownerAccountID: accountID});
    passOnSubscription(records, formerOwnerID, accountID, call.now);
}

export const ownershipCommands = [
    command({
        name: WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE,
        movesMoney: true,
        changesAccess: true,
        parameters: {
            policyID: id,
            shouldClearOutstandingBalance: optional(flag),
            shouldTransferAmountOwed: optional(flag),
            shouldTransferSubscription: optional(flag),
            shouldTransferSingleSubscription: optional(flag),
        },
        run: (call, {policyID, ...accepted}) => takeOver(call, policyID, accepted),
    }),

    /** The card stays, also when something else still stands in the way. */
    command({
        name: WRITE_COMMANDS.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE,
        movesMoney: true,
        changesAccess: true,
        parameters: {policyID: id, ...cardParameters},
        run: (call, {policyID, ...card}) => {
            call.records.policyToManage(policyID);
            addPaymentCard(call.records, card, {isBillingCard: true});
            takeOver(call, policyID);
        },
    }),

    /** The owner has confirmed a card on the page of their bank. */
    command({
        name: WRITE_COMMANDS.VERIFY_SETUP_INTENT_AND_REQUEST_POLICY_OWNER_CHANGE,
        movesMoney: true,
        changesAccess: true,
        parameters: {policyID: id, accountID: number},
        run: (call, {policyID}) => {
            const {records} = call;
            records.policyToManage(policyID);
            if (!findBillingCard(records)) {
                acceptConfirmedCard(records);
            }
            takeOver(call, policyID);
        },
    }),
];
