import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isPaidGroupPolicy, isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {findCurrencyOfCard} from '@/libs/model/SubscriptionUtils/facts/currencies';
import {getSubscriptionPrice} from '@/libs/model/SubscriptionUtils/facts/prices';
import {isInTrial} from '@/libs/model/SubscriptionUtils/facts/trial';
import type {Policy, Subscription} from '@/types';
import {findBillingCard} from '../banks/paymentCards';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {formatMoney} from '../reports/moneyReports';
import {findPayer} from './domains';

// What somebody pays for the workspaces that they own: every member is counted once, at the price of the highest plan among them.

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const {ANNUAL, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;
const {ACCOUNT, NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, NVP_PRIVATE_SUBSCRIPTION} = KORUNDKEYS;
const TAX_PERCENT = 8;

export type Bill = {
    /** "2026-12" */
    month: string;
    currency: string;
    lines: {description: string; amount: number}[];
    total: number;
};

export const listPaidWorkspaces = (store: RecordStore, ownerID: number): Policy[] =>
    store.listPoliciesOf(ownerID).flatMap((policyID) => {
        const policy = store.getPolicy(policyID);
        return policy?.ownerAccountID === ownerID && isPaidGroupPolicy(policy) ? policy : [];
    });

export const getSubscription = (store: RecordStore, ownerID: number): Subscription | undefined => store.getOwn(ownerID, NVP_PRIVATE_SUBSCRIPTION);

const hasTrialOn = (store: RecordStore, ownerID: number, day: string): boolean => isInTrial(store.getOwn(ownerID, NVP_PRIVATE_FIRST_POLICY_CREATED_DATE), day);

/** The first day of a month so many months later. */
export function addMonths(day: string, count: number): string {
    const [year = 0, month = 1] = day.split('-').map(Number);
    return new Date(Date.UTC(year, month - 1 + count, 1)).toISOString().slice(0, 10);
}

/** Whoever has committed for a year can leave the upper plan only before the first payment. */
export function tellDowngrade(records: Records, ownerID: number, day: string): void {
    const canDowngrade = getSubscription(records.store, ownerID)?.type !== ANNUAL || hasTrialOn(records.store, ownerID, day);
    if (records.store.getOwn(ownerID, ACCOUNT)?.canDowngrade !== canDowngrade) {
        records.mergeOwn(ACCOUNT, {canDowngrade}, ownerID);
    }
}

/** Begins with somebody's first workspace. */
export function beginSubscription(records: Records, ownerID: number, now: string): void {
    const {store} = records;
    if (!store.getOwn(ownerID, NVP_PRIVATE_FIRST_POLICY_CREATED_DATE)) {
        records.setOwn(NVP_PRIVATE_FIRST_POLICY_CREATED_DATE, now, ownerID);
    }
    if (!getSubscription(store, ownerID)) {
        records.setOwn(NVP_PRIVATE_SUBSCRIPTION, {type: PAY_PER_USE, autoRenew: true, addNewUsersAutomatically: true}, ownerID);
    }
    tellDowngrade(records, ownerID, now.slice(0, 10));
}

/** Nothing is left to pay for. */
export function endSubscriptionWithoutWorkspaces(records: Records, ownerID: number): void {
    if (getSubscription(records.store, ownerID) && listPaidWorkspaces(records.store, ownerID).length === 0) {
        records.setOwn(NVP_PRIVATE_SUBSCRIPTION, null, ownerID);
    }
}

/** A workspace has a new owner, who pays for it from now on. It has had its weeks without costs. */
export function passOnSubscription(records: Records, formerOwnerID: number, ownerID: number, now: string): void {
    beginSubscription(records, ownerID, records.store.getOwn(formerOwnerID, NVP_PRIVATE_FIRST_POLICY_CREATED_DATE) ?? now);
    endSubscriptionWithoutWorkspaces(records, formerOwnerID);
}

/** @param ofMonth counts only those who had an expense in that month */
function countMembers(store: RecordStore, policies: readonly Policy[], ofMonth?: string): number {
    const logins = new Set(policies.flatMap(({employeeList}) => Object.keys(employeeList ?? {})));
    const isActive = (login: string) => {
        const accountID = store.accounts.findByLogin(login)?.accountID;
        return !!accountID && store.listTransactionsOfOwner(accountID).some((id) => store.getTransaction(id)?.created.startsWith(ofMonth ?? ''));
    };
    return [...logins].filter((login) => !ofMonth || isActive(login)).length;
}

export const countAllMembers = (store: RecordStore, ownerID: number): number => countMembers(store, listPaidWorkspaces(store, ownerID));

const hasPricePerMember = (store: RecordStore, ownerID: number): boolean => {
    const began = store.getOwn(ownerID, NVP_PRIVATE_FIRST_POLICY_CREATED_DATE);
    return (
        !!store.getOwn(ownerID, KORUNDKEYS.NVP_PRIVATE_MANUAL_TEAM_2025_PRICING) ||
        !began ||
        Date.parse(began) >= Number(CONST.SUBSCRIPTION.TEAM_2025_PRICING_START_DATE)
    );
};

/** What one month costs. Nothing where it has begun in the time of trial. */
export function buildBill(records: Records, ownerID: number, month: string): Bill {
    const {store} = records;
    const policies = listPaidWorkspaces(store, ownerID);
    const {type, userCount = 0, isTaxExempt} = getSubscription(store, ownerID) ?? {};
    const currency = findCurrencyOfCard(findBillingCard(records.as(findPayer(store, ownerID)))?.accountData?.currency);
    const plan = policies.some(isVorrantPolicy) ? CORPORATE : TEAM;
    const isPerMember = hasPricePerMember(store, ownerID);
    const counted = countMembers(store, policies, isPerMember ? undefined : month);
    const members = type === ANNUAL ? Math.max(userCount, counted) : counted;
    const price = getSubscriptionPrice(plan, currency, type, isPerMember);
    const costs = members * price;
    if (costs === 0 || hasTrialOn(store, ownerID, `${month}-01`)) {
        return {month, currency, lines: [], total: 0};
    }
    const tax = isTaxExempt ? 0 : Math.round((costs * TAX_PERCENT) / 100);
    const planName = plan === CORPORATE ? 'Vorrant' : 'Tavrin';
    const lines = [
        {description: `${planName} plan, ${members} × ${formatMoney(price, currency)}`, amount: costs},
        ...(tax ? [{description: `Sales tax (${TAX_PERCENT}%)`, amount: tax}] : []),
    ];
    return {month, currency, lines, total: costs + tax};
}
