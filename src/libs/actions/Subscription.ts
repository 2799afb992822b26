import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {buildQueryStringFromFilterFormValues} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {read, write} from '@/libs/network/API';
import {ROUTES} from '@/ROUTES';
import type {Subscription, ValueOf} from '@/types';
import {inSubscription} from './settings/accountPlaces';
import {buildFieldUpdates, closeFieldErrors, type FieldChange} from './settings/buildFieldUpdates';

const {
    SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED: FAILED,
    SUBSCRIPTION_RETRY_BILLING_STATUS_PENDING: PENDING,
    SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL: SUCCESSFUL,
} = KORUNDKEYS;

export function openSubscriptionPage(): void {
    read(READ_COMMANDS.OPEN_SUBSCRIPTION_PAGE, null);
}

/** What went wrong with the record as a whole is over when somebody tries again. */
function changeSubscription(change: FieldChange<Subscription>) {
    return buildFieldUpdates(inSubscription(), change, {alsoShownBy: [mergeUpdate(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {errors: null})]});
}

/** Pays for a year, or for each month by itself. */
export function updateSubscriptionType(type: ValueOf<typeof CONST.SUBSCRIPTION.TYPE>): void {
    write(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_TYPE, {type}, changeSubscription({type}));
}

export function updateSubscriptionAutoRenew(autoRenew: boolean, disableAutoRenewReason?: string, disableAutoRenewAdditionalNote?: string): void {
    const parameters = {autoRenew, disableAutoRenewReason, disableAutoRenewAdditionalNote};
    write(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_AUTO_RENEW, parameters, changeSubscription({autoRenew}));
}

export function updateSubscriptionAddNewUsersAutomatically(addNewUsersAutomatically: boolean): void {
    write(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_ADD_NEW_USERS_AUTOMATICALLY, {addNewUsersAutomatically}, changeSubscription({addNewUsersAutomatically}));
}

/** A refusal brings back `previousUserCount`, or what the store has when it isn't given. */
export function updateSubscriptionSize(userCount: number, previousUserCount?: number): void {
    const {failureData, ...lists} = buildFieldUpdates(inSubscription(), {userCount});
    const previous = previousUserCount === undefined ? [] : [mergeUpdate(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {userCount: previousUserCount})];
    write(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_SIZE, {userCount}, {...lists, failureData: [...failureData, ...previous]});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearUpdateSubscriptionSizeError(): void {
    closeFieldErrors(inSubscription(), 'userCount');
}

/** Charges the card once more for what is owed. */
export function clearOutstandingBalance(): void {
    const settle = (isSuccessful: boolean) => [mergeUpdate(PENDING, false), mergeUpdate(SUCCESSFUL, isSuccessful), mergeUpdate(FAILED, !isSuccessful)];
    write(WRITE_COMMANDS.CLEAR_OUTSTANDING_BALANCE, null, {
        optimisticData: [mergeUpdate(PENDING, true)],
        successData: settle(true),
        failureData: settle(false),
    });
}

/** The news that a payment went through has been read. */
export function dismissRetrySuccess(): void {
    Korund.merge(SUCCESSFUL, false);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function cancelBillingSubscription(cancellationReason: string, cancellationNote: string): void {
    write(WRITE_COMMANDS.CANCEL_BILLING_SUBSCRIPTION, {cancellationReason, cancellationNote});
}

export function requestTaxExempt(): void {
    write(WRITE_COMMANDS.REQUEST_TAX_EXEMPTION, null);
}

/** Finds what the subscription has cost so far. */
export function searchBillingExpenses(): void {
    const {EXPENSE} = CONST.SEARCH.DATA_TYPES;
    const query = buildQueryStringFromFilterFormValues({type: EXPENSE, status: CONST.SEARCH.STATUS.EXPENSE.ALL, merchant: CONST.LEDGERRA_MERCHANT});
    Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, rawQuery: query}));
}
