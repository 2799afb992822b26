import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {billing, type Decline} from '../../outside/billing';
import {meets} from '../../outside/system';
import type {Services} from '../../Services';
import {findBillingCard} from '../banks/paymentCards';
import {createID} from '../builders';
import {doEachDay} from '../eachDay';
import type {Records} from '../Records';
import {buildTrackAction} from '../reports/expenseReports';
import {findPayer} from './domains';
import {addMonths, type Bill, buildBill, endSubscriptionWithoutWorkspaces, getSubscription, listPaidWorkspaces, tellDowngrade} from './subscriptions';

const {ANNUAL, INVOICING, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;
const {EXPIRED_CARD} = CONST.SUBSCRIPTION.DECLINE_REASON;
const {
    NVP_PRIVATE_AMOUNT_OWED: OWED,
    NVP_PRIVATE_BILLING_STATUS: STATUS,
    NVP_PRIVATE_CARD_AUTHENTICATION: AUTHENTICATION,
    NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END: GRACE_END,
    NVP_PRIVATE_SUBSCRIPTION,
} = KORUNDKEYS;
const DAY_MS = 24 * 60 * 60 * 1000;
/** The day of the month on which somebody is asked for what the bank has refused at its beginning. */
const REMINDER_DAY = '04';
const GRACE_DAYS = 14;

const inDays = (day: string, count: number) => Math.round((Date.parse(day) + count * DAY_MS) / 1000);

/** A paid bill is an expense of its payer, so that it can be found and handed in. */
export function addReceipt(records: Records, amount: number, currency: string, now: string): void {
    const {accountID, store} = records;
    const transaction = {
        transactionID: createID(),
        amount: -amount,
        currency,
        merchant: CONST.LEDGERRA_MERCHANT,
        category: '',
        tag: '',
        billable: false,
        created: now.slice(0, 10),
        inserted: now,
    };
    store.setTransactionOwner(transaction.transactionID, accountID);
    records.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transaction.transactionID), {
        ...transaction,
        reportID: CONST.REPORT.UNREPORTED_REPORT_ID,
    });
    records.addAction(store.findSelfChat(accountID) ?? '', buildTrackAction(now, accountID, transaction));
}

/** Takes money from the card that pays the subscription. @returns why the bank has refused */
export function chargeCard(services: Services, records: Records, amount: number, currency: string, now: string): Decline | 'noCard' | undefined {
    const card = findBillingCard(records)?.accountData;
    if (!card) {
        return 'noCard';
    }
    const end = `${card.cardYear}-${String(card.cardMonth).padStart(2, '0')}`;
    const declined = end < now.slice(0, 7) ? EXPIRED_CARD : billing.declines.find((reason) => meets(services, billing, reason));
    if (!declined) {
        addReceipt(records, amount, currency, now);
    }
    return declined;
}

export function clearDebt(records: Records): void {
    records.setOwn(OWED, null);
    records.setOwn(STATUS, null);
    records.setOwn(AUTHENTICATION, null);
    records.setOwn(GRACE_END, null);
}

/** What the bank refuses is owed. */
export function sendBill(services: Services, records: Records, {month, currency, total}: Bill, now: string): void {
    const {accountID, store} = records;
    if (getSubscription(store, accountID)?.type === INVOICING) {
        records.setOwn(GRACE_END, inDays(now.slice(0, 10), GRACE_DAYS));
        return;
    }
    const declined = chargeCard(services, records, total, currency, now);
    // The app takes a card only from whoever takes a workspace over. Nobody else owes what they couldn't pay.
    if (!declined || declined === 'noCard') {
        return;
    }
    records.setOwn(OWED, (store.getOwn(accountID, OWED) ?? 0) + total);
    if (declined === 'needsAuthentication') {
        records.setOwn(AUTHENTICATION, {status: declined, currency});
    } else {
        records.setOwn(STATUS, {declineReason: declined, periodMonth: month});
    }
}

/** After somebody's last workspace only what they still owe is left to pay. An expired card can't do that, and the app takes no other. */
export function endBilling(records: Records, now: string): void {
    const {accountID, store} = records;
    endSubscriptionWithoutWorkspaces(records, accountID);
    if (getSubscription(store, accountID) || !store.getOwn(accountID, OWED)) {
        return;
    }
    if (store.getOwn(accountID, STATUS)?.declineReason === EXPIRED_CARD) {
        clearDebt(records);
    } else {
        records.setOwn(GRACE_END, inDays(now.slice(0, 10), GRACE_DAYS));
    }
}

/** A term that has ended goes on for another year, or becomes a subscription from month to month. */
function renew(records: Records, day: string): void {
    const {endDate, type, autoRenew = true} = getSubscription(records.store, records.accountID) ?? {};
    if (type === ANNUAL && endDate && endDate <= day) {
        records.mergeOwn(NVP_PRIVATE_SUBSCRIPTION, autoRenew ? {endDate: addMonths(endDate, 12)} : {type: PAY_PER_USE, endDate: null, userCount: null});
    }
    tellDowngrade(records, records.accountID, day);
}

/** @param day that has begun. It can lie behind when the server stood still. */
function billOwner(services: Services, records: Records, day: string, now: string): void {
    const {accountID, store} = records;
    if (!getSubscription(store, accountID)) {
        return;
    }
    if (day.endsWith('-01')) {
        const bill = buildBill(records, accountID, addMonths(day, -1).slice(0, 7));
        if (bill.total > 0) {
            sendBill(services, records.as(findPayer(store, accountID)), bill, now);
        }
        renew(records, day);
    } else if (day.endsWith(`-${REMINDER_DAY}`) && store.getOwn(accountID, OWED) && !store.getOwn(accountID, GRACE_END)) {
        records.setOwn(GRACE_END, inDays(now.slice(0, 10), GRACE_DAYS));
    }
}

/** Bills go out at the beginning of a month, for the one before. */
export function billEachMonth(services: Services): void {
    const {store} = services;
    doEachDay(services, 'bills', (_endedDay, day) => {
        if (!day.endsWith('-01') && !day.endsWith(`-${REMINDER_DAY}`)) {
            return;
        }
        const policies = store.listKeys(KORUNDKEYS.COLLECTION.POLICY).map((key) => store.getPolicy(key.slice(KORUNDKEYS.COLLECTION.POLICY.length)));
        for (const ownerID of new Set(policies.map((policy) => policy?.ownerAccountID ?? 0))) {
            services.later(0, (recordsOf, now) => billOwner(services, recordsOf(ownerID), day, now));
        }
    });
}

/** What is still to pay for this month by somebody who gives up their last workspace. With others left it comes with the next bill. */
export function findFinalBill(records: Records, now: string): Bill | undefined {
    const {accountID, store} = records;
    if (getSubscription(store, accountID)?.type !== PAY_PER_USE || listPaidWorkspaces(store, accountID).length !== 1) {
        return undefined;
    }
    const bill = buildBill(records, accountID, now.slice(0, 7));
    return bill.total > 0 && findBillingCard(records.as(findPayer(store, accountID))) ? bill : undefined;
}
