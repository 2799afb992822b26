/*
 * Tells whether an expense without a category is still waiting for one from the server, with the
 * checks for a missing merchant and an unreported expense that this needs.
 */
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/libs/text/DateUtils';
import type {Transaction} from '@/types';

/** The server has chosen a category by then, or it never will. */
const ANALYSIS_TIME_MS = 60_000;

/**
 * The two search values stand for no category just as empty text does.
 */
const NO_CATEGORIES: readonly unknown[] = ['', undefined, CONST.SEARCH.CATEGORY_EMPTY_VALUE, CONST.SEARCH.CATEGORY_DEFAULT_VALUE];

export function isExpenseUnreported(transaction: Transaction | null | undefined): boolean {
    return transaction?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
}

export function isMerchantMissing(transaction: Transaction | null | undefined): boolean {
    const merchant = transaction?.modifiedMerchant || transaction?.merchant;
    return !merchant || merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
}

/** While the server still looks for a category, its absence is no fault. */
export function isCategoryBeingAnalyzed(transaction: Transaction | null | undefined): boolean {
    if (!transaction || isExpenseUnreported(transaction) || !NO_CATEGORIES.includes(transaction.category)) {
        return false;
    }
    // Either a merchant or an amount is enough to go on; with neither, no category is awaited.
    if (isMerchantMissing(transaction) && transaction.amount === 0) {
        return false;
    }
    if (transaction.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        return true;
    }
    const {pendingAutoCategorizationTime} = transaction.comment ?? {};
    // A start 59 seconds ago still counts, one exactly 60 seconds ago does not.
    return !!pendingAutoCategorizationTime && Date.now() - parseStoredTime(pendingAutoCategorizationTime).getTime() < ANALYSIS_TIME_MS;
}
