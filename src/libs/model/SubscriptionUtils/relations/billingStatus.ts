import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getCardForSubscriptionBilling} from '@/libs/model/CardUtils/facts/paymentCards';
import type {BillingStatus, CardAuthentication, FundList, Maybe, ValueOf} from '@/types';

const {DECLINE_REASON, PAYMENT_STATUS} = CONST.SUBSCRIPTION;

export type PaymentStatus = ValueOf<typeof PAYMENT_STATUS>;
export type SubscriptionStatus = {status: PaymentStatus; isError?: boolean};

/** Until when the account may wait with what it owes, in seconds. There is such a time only while something is open. */
const getGracePeriodEnd = (): number => Korund.get(KORUNDKEYS.NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END) ?? 0;

/** In hundredths. */
export const getAmountOwed = (): number => Korund.get(KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED) ?? 0;

const hasOverdueGracePeriod = (): boolean => getGracePeriodEnd() > 0;
const hasAmountOwed = (): boolean => getAmountOwed() > 0;
const hasGracePeriodOverdue = (): boolean => Date.now() > getGracePeriodEnd() * 1000;
const hasBillingDisputePending = (dispute: Maybe<number>): boolean => !!dispute;
const hasCardAuthenticatedError = (authentication: Maybe<CardAuthentication>): boolean => !isEmptyObject(authentication);
const hasInsufficientFundsError = (billing: Maybe<BillingStatus>): boolean => billing?.declineReason === DECLINE_REASON.INSUFFICIENT_FUNDS;
const hasCardExpiredError = (billing: Maybe<BillingStatus>): boolean => billing?.declineReason === DECLINE_REASON.EXPIRED_CARD;

/** The card that pays the subscription ends this month or the next, and nothing else is wrong with it. */
export function hasCardExpiringSoon(fundList: Maybe<FundList>, billing: Maybe<BillingStatus>): boolean {
    const {cardMonth, cardYear} = getCardForSubscriptionBilling(fundList)?.accountData ?? {};
    if (!isEmptyObject(billing) || !cardMonth || !cardYear) {
        return false;
    }
    const today = new Date();
    const monthsLeft = (cardYear - today.getFullYear()) * 12 + cardMonth - (today.getMonth() + 1);
    return monthsLeft === 0 || monthsLeft === 1;
}

/** What an owner has to know about the payment of their subscription, the most pressing first. */
export function getSubscriptionStatus(
    cardAuthentication: Maybe<CardAuthentication>,
    isRetrySuccessful: Maybe<boolean>,
    billingDispute: Maybe<number>,
    hasRetryFailed: Maybe<boolean>,
    fundList: Maybe<FundList>,
    billing: Maybe<BillingStatus>,
): SubscriptionStatus | undefined {
    if (hasOverdueGracePeriod()) {
        const isOver = hasGracePeriodOverdue();
        if (hasAmountOwed()) {
            return {status: isOver ? PAYMENT_STATUS.POLICY_OWNER_WITH_AMOUNT_OWED_OVERDUE : PAYMENT_STATUS.POLICY_OWNER_WITH_AMOUNT_OWED, isError: true};
        }
        return {status: isOver ? PAYMENT_STATUS.OWNER_OF_POLICY_UNDER_INVOICING_OVERDUE : PAYMENT_STATUS.OWNER_OF_POLICY_UNDER_INVOICING, isError: true};
    }
    const rules: ReadonlyArray<readonly [holds: boolean, found: SubscriptionStatus]> = [
        [hasBillingDisputePending(billingDispute), {status: PAYMENT_STATUS.BILLING_DISPUTE_PENDING, isError: true}],
        [hasCardAuthenticatedError(cardAuthentication), {status: PAYMENT_STATUS.CARD_AUTHENTICATION_REQUIRED, isError: true}],
        [hasInsufficientFundsError(billing), {status: PAYMENT_STATUS.INSUFFICIENT_FUNDS, isError: true}],
        [hasCardExpiredError(billing), {status: PAYMENT_STATUS.CARD_EXPIRED, isError: true}],
        [hasCardExpiringSoon(fundList, billing), {status: PAYMENT_STATUS.CARD_EXPIRE_SOON}],
        [!!isRetrySuccessful, {status: PAYMENT_STATUS.RETRY_BILLING_SUCCESS, isError: false}],
        [!!hasRetryFailed, {status: PAYMENT_STATUS.RETRY_BILLING_ERROR, isError: true}],
    ];
    return rules.find(([holds]) => holds)?.[1];
}

/** What `getSubscriptionStatus` takes, as it is now. */
export const readBillingRecords = (): Parameters<typeof getSubscriptionStatus> => [
    Korund.get(KORUNDKEYS.NVP_PRIVATE_CARD_AUTHENTICATION),
    Korund.get(KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL),
    Korund.get(KORUNDKEYS.NVP_PRIVATE_BILLING_DISPUTE_PENDING),
    Korund.get(KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED),
    Korund.get(KORUNDKEYS.FUND_LIST),
    Korund.get(KORUNDKEYS.NVP_PRIVATE_BILLING_STATUS),
];

/** Whether the row of the subscription has a red dot. Takes what `getSubscriptionStatus` takes. */
export const hasSubscriptionRedDotError = (...records: Parameters<typeof getSubscriptionStatus>): boolean => !!getSubscriptionStatus(...records)?.isError;

/** Whether the subscription waits for its owner: a payment has failed, or a change was refused. */
export const hasSubscriptionError = (): boolean =>
    !isEmptyObject(Korund.get(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION)?.errors) || hasSubscriptionRedDotError(...readBillingRecords());
