import {CONST} from '@/CONST';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {findLostAllowance} from '@/libs/model/ConfirmationUtils/facts/perDiemRows';
import {settleShares, sumAmounts} from '@/libs/model/IOURequestUtils/facts/billShares';
import {getTagLists, hasEnabledTags, hasMatchingTag} from '@/libs/model/PolicyUtils/facts/tags';
import {getCategory, getCurrency, getStoredAmount, getTag} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isValidPerDiemExpenseAmount} from '@/libs/model/TransactionUtils/facts/perDiem';
import {isMerchantMissing} from '@/libs/model/TransactionUtils/facts/states';
import {areRequiredFieldsEmpty} from '@/libs/model/TransactionUtils/relations/requiredFields';
import type {Policy, PolicyCategories, PolicyTagLists, Transaction} from '@/types';

export type ConfirmationRow =
    'amount' | 'category' | 'destination' | 'merchant' | 'participants' | 'scannedFields' | 'shares' | 'subrates' | 'tag' | 'taxAmount';

export type ConfirmationInput = {
    transaction: Transaction;
    participantCount: number;
    isMerchantRequired?: boolean;
    isEditingSplitBill?: boolean;
    policyCategories?: PolicyCategories;
    policyTags?: PolicyTagLists;
    policy?: Policy;
    /** The payer and the others, while their shares can be typed. */
    sharerIDs?: readonly number[];
};

/** The shares of a bill as they will be sent, and by how much they are over the total: below zero when they fall short. */
export function getDraftShares({amount, currency, splitShares}: Transaction, sharerIDs: readonly number[]): {amounts: number[]; excess: number} {
    const given = sharerIDs.map((accountID) => splitShares?.[accountID]);
    const amounts = settleShares(amount, given, currency);
    if (amounts) {
        return {amounts, excess: 0};
    }
    const typed = given.map((share) => (share?.isModified ? share : undefined));
    return {amounts: typed.map((share) => share?.amount ?? 0), excess: sumAmounts(typed) - amount};
}

function isOutOfPolicy(category: string, categories: PolicyCategories | undefined): boolean {
    return !isCategoryMissing(category) && !!categories && !categories[category]?.enabled;
}

const hasMoreDigits = (amount: number, limit: number) => amount < 0 || String(Math.trunc(amount)).length > limit;

function listChecks({transaction, participantCount, policy, policyCategories, policyTags, sharerIDs, ...mode}: ConfirmationInput) {
    const [category, tag, amount] = [getCategory(transaction), getTag(transaction), getStoredAmount(transaction)];
    const isPerDiem = isPerDiemRequest(transaction);
    const excess = sharerIDs ? getDraftShares(transaction, sharerIDs).excess : 0;
    const lost = findLostAllowance(policy, transaction);
    return [
        ['participants', 'iou.error.noParticipantSelected', participantCount === 0],
        ['merchant', 'iou.error.invalidMerchant', !mode.isEditingSplitBill && !!mode.isMerchantRequired && isMerchantMissing(transaction)],
        ['category', 'iou.error.invalidCategoryLength', category.length > CONST.API_TRANSACTION_CATEGORY_MAX_LENGTH],
        ['category', 'violations.categoryOutOfPolicy', isOutOfPolicy(category, policyCategories)],
        ['tag', 'iou.error.invalidTagLength', tag.length > CONST.API_TRANSACTION_TAG_MAX_LENGTH],
        ['tag', 'violations.tagOutOfPolicy', !!tag && hasEnabledTags(getTagLists(policyTags)) && !hasMatchingTag(policyTags, tag)],
        ['destination', 'violations.customUnitOutOfPolicy', lost?.row === 'destination'],
        ['subrates', 'violations.customUnitOutOfPolicy', lost?.row === 'subrates'],
        ['subrates', 'iou.error.invalidSubrateLength', isPerDiem && !transaction.comment?.customUnit?.subRates?.length],
        ['amount', 'common.error.invalidAmount', isDistanceRequest(transaction) && hasMoreDigits(amount, CONST.IOU.DISTANCE_REQUEST_AMOUNT_MAX_LENGTH)],
        ['subrates', 'iou.error.invalidQuantity', isPerDiem && !isValidPerDiemExpenseAmount(transaction.comment?.customUnit, getCurrency(transaction))],
        ['scannedFields', 'iou.error.genericLumireadFailureMessage', !!mode.isEditingSplitBill && areRequiredFieldsEmpty(transaction)],
        ['taxAmount', 'iou.error.invalidTaxAmount', Math.abs(transaction.taxAmount ?? 0) > Math.abs(amount)],
        ['shares', 'confirmation.sharesOver', excess > 0],
        ['shares', 'confirmation.sharesUnder', excess < 0],
    ] as const;
}

export type ConfirmationError = {
    row: ConfirmationRow;
    /** Which line of a per diem. */
    place?: number;
    key: ReturnType<typeof listChecks>[number][1];
};

/** The first thing that keeps an expense from being sent. A missing category or tag doesn't: the workspace flags it afterwards. */
export function findConfirmationError(input: ConfirmationInput): ConfirmationError | undefined {
    const failed = listChecks(input).find(([, , hasFailed]) => hasFailed);
    return failed && {row: failed[0], key: failed[1], place: findLostAllowance(input.policy, input.transaction)?.place};
}
