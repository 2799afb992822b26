/*
 * Builds the store updates that put the choices of a new expense at the front of the recently used
 * lists. Nothing is written here: the updates go back to the caller, who applies them. The stored
 * lists are read while the updates are built, and most updates replace a whole list, so they
 * should be applied before those lists change again. An expense without a workspace touches just
 * the currencies and the quick action.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildOptimisticPolicyRecentlyUsedTags} from '@/libs/model/PolicyUtils';
import {isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {getPolicyTags} from '@/libs/records/policies';
import type {Maybe, Transaction} from '@/types';
import type {NewExpenseOptions} from './types';

const {POLICY_RECENTLY_USED_CATEGORIES, POLICY_RECENTLY_USED_DESTINATIONS, POLICY_RECENTLY_USED_TAGS} = KORUNDKEYS.COLLECTION;

/**
 * A Set keeps the first of two equal values, so a value that is already listed moves to the front:
 * 'EUR' with ['USD', 'EUR'] gives ['EUR', 'USD']. The cut comes after that and drops the oldest
 * values. A missing list gives a list of one.
 */
function putFirst(value: string, list: Maybe<string[]>): string[] {
    return [...new Set([value, ...(list ?? [])])].slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW);
}

function rememberInWorkspace(policyID: string, transaction: Transaction, {policyParams}: NewExpenseOptions): KorundUpdate[] {
    const {category, tag, comment} = transaction;
    const categoriesKey = memberKey(POLICY_RECENTLY_USED_CATEGORIES, policyID);
    const destinationsKey = memberKey(POLICY_RECENTLY_USED_DESTINATIONS, policyID);
    const tagsKey = memberKey(POLICY_RECENTLY_USED_TAGS, policyID);
    const policyTags = policyParams?.policyTagList ?? getPolicyTags(policyID);
    const tags = buildOptimisticPolicyRecentlyUsedTags({policyTags, policyRecentlyUsedTags: Korund.get(tagsKey), transactionTags: tag});
    // A rate counts as a destination only for a per diem; other expenses leave that list alone.
    const place = isPerDiemRequest(transaction) ? comment?.customUnit?.customUnitRateID : undefined;
    // Categories and destinations are set whole, because putFirst has already worked the stored
    // list in. The list from the screen is used only when no categories are stored.
    return [
        ...(category ? [setUpdate(categoriesKey, putFirst(category, Korund.get(categoriesKey) ?? policyParams?.policyRecentlyUsedCategories))] : []),
        ...(isEmptyObject(tags) ? [] : [mergeUpdate(tagsKey, tags)]),
        ...(place ? [setUpdate(destinationsKey, putFirst(place, Korund.get(destinationsKey)))] : []),
    ];
}

/** What the pickers and the create button offer first the next time. */
export function rememberChoices(options: NewExpenseOptions, transaction: Transaction): KorundUpdate[] {
    const {chat, person, policy} = options.destination;
    const {NVP_QUICK_ACTION_GLOBAL_CREATE: QUICK_ACTION, RECENTLY_USED_CURRENCIES} = KORUNDKEYS;
    // The first-time flag is read from the store before this update replaces the stored action.
    const quickAction = {
        action: options.quickAction,
        chatReportID: chat.reportID,
        targetAccountID: person?.accountID,
        isFirstQuickAction: !Korund.get(QUICK_ACTION)?.action,
    };
    return [
        setUpdate(RECENTLY_USED_CURRENCIES, putFirst(transaction.currency, Korund.get(RECENTLY_USED_CURRENCIES))),
        ...(options.quickAction ? [setUpdate(QUICK_ACTION, quickAction)] : []),
        ...(policy ? rememberInWorkspace(policy.id, transaction, options) : []),
    ];
}
