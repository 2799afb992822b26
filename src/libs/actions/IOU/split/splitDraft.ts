/*
 * Keeps the rows of a split in a draft from the opening of the page until the save.
 * initSplitExpense builds the draft and opens the page, and the functions that add, remove, spread
 * or change rows work out a new list from the draft they are given and merge it through
 * changeRows. A single row is edited on a second draft, under a fixed ID, which remembers how the
 * row looked when it was opened. updateSplitExpenseField compares the two and carries only the
 * differences back.
 */
import {eachDayOfInterval, format, parseISO} from 'date-fns';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund, memberKey} from '@/korund';
import {calculateAmount, sumAmounts} from '@/libs/model/IOURequestUtils';
import {getParsedComment, getTransactionDetails} from '@/libs/model/ReportUtils';
import {
    buildOptimisticTransaction,
    getCurrency,
    getOriginalTransactionWithSplitInfo,
    getStoredMerchant,
    getUpdatedTransaction,
} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy, SplitExpense, Transaction, TransactionChanges, TransactionComment} from '@/types';
import {buildHalves, getShownAmount, initSplitExpenseItemData, listSplitParts, listSplitSources} from './splitRow';

// The rows of an expense that is being split. They lie in a draft under the ID of the original, with their amounts as they are shown.

const NO_ID = String(CONST.DEFAULT_NUMBER_ID);
/**
 * Both ends go together, so that rows which no longer match a range of days don't keep half of
 * one.
 */
const NO_RANGE = {splitsStartDate: null, splitsEndDate: null};

export const splitDraftKey = (transactionID: string) => memberKey(KORUNDKEYS.COLLECTION.SPLIT_TRANSACTION_DRAFT, transactionID);

const listRows = (draft: Maybe<Transaction>) => draft?.comment?.splitExpenses ?? [];

/**
 * Callers hand over the whole list of rows, never a single one. Fields that they leave out, such
 * as the range, stay as they are in the draft.
 */
function changeRows(originalID: Maybe<string>, comment: Pick<TransactionComment, 'splitExpenses' | 'splitsEndDate' | 'splitsStartDate'>): void {
    if (originalID) {
        Korund.merge(splitDraftKey(originalID), {comment});
    }
}

/** A draft holds a description as HTML while it is that of a saved expense, and as it was typed from then on. */
export function toSavedDescription(description: string | undefined, sources: ReadonlyArray<Maybe<Transaction>>): string {
    // A description that equals a saved one is HTML already, and parsing it again would escape or
    // change its markup. So a saved "<b>Taxi</b>" comes back untouched, while a typed " Taxi " is
    // trimmed and then parsed.
    return description && sources.some((source) => source?.comment?.comment === description) ? description : getParsedComment(description?.trim() ?? '');
}

/** Opens the split page: with the parts that there are for one of them, with two halves for any other expense. */
export function initSplitExpense(transaction: Maybe<Transaction>): void {
    if (!transaction) {
        return;
    }
    const {reportID = NO_ID, participants} = transaction;
    const parentID = transaction.comment?.originalTransactionID ?? undefined;
    const {isExpenseSplit} = getOriginalTransactionWithSplitInfo(transaction, getTransaction(parentID));
    // Both are needed: a link to another transaction alone doesn't make this one a part. For a
    // part, the draft lies under its parent's ID, so every part of an expense opens the same
    // draft.
    const originalID = (isExpenseSplit && parentID) || transaction.transactionID;
    // The parent of a part may not be found. The draft is then built without sources, and the
    // helpers below are given undefined.
    const original = isExpenseSplit ? getTransaction(originalID) : transaction;
    const splitSources = original && listSplitSources(original);
    const splitExpenses = isExpenseSplit ? listSplitParts(originalID).map((part) => initSplitExpenseItemData(part)) : buildHalves(transaction);
    const {attendees, reimbursable} = getTransactionDetails(original) ?? {};
    const draft = buildOptimisticTransaction({
        originalTransactionID: originalID,
        transactionParams: {
            attendees,
            participants,
            reimbursable,
            reportID,
            splitExpenses,
            splitExpensesTotal: sumAmounts(splitExpenses),
            amount: getShownAmount(original),
            currency: getCurrency(original),
            merchant: getStoredMerchant(transaction),
        },
    });
    // Set and not merged, so that rows left from an earlier visit don't mix with the new ones. The
    // sources are added here because the builder isn't given them.
    Korund.set(splitDraftKey(originalID), {...draft, comment: {...draft.comment, splitSources}});
    const page = isSearchTopmostFullScreenRoute() ? ROUTES.SPLIT_EXPENSE_SEARCH : ROUTES.SPLIT_EXPENSE;
    // The part's own ID goes along only when the page was opened from a part, to tell it from its
    // siblings. The active route is the way back.
    Navigation.navigate(page.getRoute(reportID, originalID, isExpenseSplit ? transaction.transactionID : undefined, Navigation.getActiveRoute()));
}

/**
 * The new row starts at zero and the others keep their amounts, so the sum doesn't move until the
 * user types or spreads. Its fresh ID matches no existing part, which is how the save knows it as
 * new.
 */
export function addSplitExpenseField(original: Maybe<Transaction>, draft: Maybe<Transaction>): void {
    if (original && draft) {
        const row = initSplitExpenseItemData(original, {amount: 0, transactionID: rand64(), reportID: draft.reportID});
        changeRows(original.transactionID, {splitExpenses: [...listRows(draft), row], ...NO_RANGE});
    }
}

/**
 * The amount of the removed row isn't handed to the others, so the rows may then fall short of the
 * total.
 */
export function removeSplitExpenseField(draft: Maybe<Transaction>, rowID: string | undefined): void {
    if (rowID) {
        changeRows(draft?.comment?.originalTransactionID, {splitExpenses: listRows(draft).filter((row) => row.transactionID !== rowID), ...NO_RANGE});
    }
}

/** Rounded towards zero, and the last takes the rest. */
function spread(total: number, currency: string, count: number, index: number): number {
    // With three rows, the one at index 2 is the last: 1000 cents become 333, 333 and 334, which
    // make up the total exactly.
    return calculateAmount(count - 1, total, currency, index === count - 1, true);
}

/**
 * Divides the amount of the draft and not the sum of the rows, so the result makes up the total
 * whatever was typed before. No dates change, so the range stays.
 */
export function evenlyDistributeSplitExpenseAmounts(draft: Maybe<Transaction>): void {
    const rows = listRows(draft);
    if (draft && rows.length > 0) {
        const splitExpenses = rows.map((row, index) => ({...row, amount: spread(draft.amount, getCurrency(draft), rows.length, index)}));
        changeRows(draft.comment?.originalTransactionID, {splitExpenses});
    }
}

/** One row for each day, in place of all that there were. */
export function resetSplitExpensesByDateRange(original: Maybe<Transaction>, splitsStartDate: string | undefined, splitsEndDate: string | undefined): void {
    if (!original || !splitsStartDate || !splitsEndDate) {
        return;
    }
    // Both ends count: 1 to 3 March gives three rows. parseISO reads a plain date as local
    // midnight, so format gives the same day back in every time zone.
    const days = eachDayOfInterval({start: parseISO(splitsStartDate), end: parseISO(splitsEndDate)});
    const splitExpenses = days.map((day, index) =>
        initSplitExpenseItemData(original, {
            amount: spread(getShownAmount(original), getCurrency(original), days.length, index),
            transactionID: rand64(),
            created: format(day, CONST.DATE.FNS_FORMAT_STRING),
        }),
    );
    // The rows have new IDs, so parts that were saved before have no row any more, and saving
    // removes them.
    changeRows(original.transactionID, {splitExpenses, splitsStartDate, splitsEndDate});
}

/** Opens the editor of one row, on a draft of its own. */
export function initDraftSplitExpenseDataForEdit(draft: Maybe<Transaction>, rowID: string | undefined, reportID: string): void {
    const originalID = draft?.comment?.originalTransactionID;
    const row = listRows(draft).find(({transactionID}) => transactionID === rowID);
    if (!originalID || !row) {
        return;
    }
    // Currency and attendees belong to the whole expense and are read from the original, not from
    // the row.
    const original = getTransaction(originalID);
    const {amount, category, created, description: comment, merchant, tags} = row;
    const rowDraft = buildOptimisticTransaction({
        existingTransactionID: CONST.IOU.OPTIMISTIC_TRANSACTION_ID,
        originalTransactionID: originalID,
        transactionParams: {
            amount,
            category,
            comment,
            created,
            merchant,
            reportID,
            currency: getCurrency(original),
            tag: tags?.[0],
            participants: draft.participants,
            attendees: getTransactionDetails(original)?.attendees,
        },
    });
    // As it is before anything is changed in it, to tell what is.
    const splitSources = [initSplitExpenseItemData(rowDraft)];
    // The fixed ID leaves room for one row editor at a time, and set replaces what the last one
    // left. The sources hold a single entry here, the row as it was opened.
    Korund.set(splitDraftKey(CONST.IOU.OPTIMISTIC_TRANSACTION_ID), {...rowDraft, comment: {...rowDraft.comment, splitSources}});
    // The route names the row by its own ID, since the draft's fixed ID can't tell which row is
    // being edited.
    Navigation.navigate(ROUTES.SPLIT_EXPENSE_EDIT.getRoute(reportID, originalID, row.transactionID, Navigation.getActiveRoute()));
}

/**
 * Touches one amount and doesn't balance the others against it.
 */
export function updateSplitExpenseAmountField(draft: Maybe<Transaction>, rowID: string | undefined, amount: number): void {
    if (rowID) {
        changeRows(draft?.comment?.originalTransactionID, {
            splitExpenses: listRows(draft).map((row) => (row.transactionID === rowID ? {...row, amount} : row)),
        });
    }
}

/** Takes what was changed in the editor of a row into the row. With another date the rows no longer follow a range of days. */
export function updateSplitExpenseField(rowDraft: Maybe<Transaction>, draft: Maybe<Transaction>, rowID: string | undefined): void {
    const row = listRows(draft).find(({transactionID}) => transactionID === rowID);
    if (!rowDraft || !row) {
        return;
    }
    // The snapshot and the current values both come from initSplitExpenseItemData, so a difference
    // in form alone doesn't count as a change.
    const opened = rowDraft.comment?.splitSources?.[0];
    // These four fields are all that is taken over. An amount or merchant in the row's draft
    // doesn't reach the row from here.
    const {category, created, description, tags} = initSplitExpenseItemData(rowDraft);
    // A cleared field differs from its old value and stays in the changes as undefined, so the
    // spread below clears it in the row too. A field that wasn't touched keeps what the row holds
    // now.
    const changes = Object.fromEntries(
        Object.entries({category, created, description, tags}).filter(([field, value]) => !isEqual(value, opened?.[field as keyof SplitExpense])),
    );
    // Comparing by identity works because both lookups read the same list. If the date is
    // unchanged, the spread of false adds nothing and the range stays.
    changeRows(rowDraft.comment?.originalTransactionID, {
        splitExpenses: listRows(draft).map((one) => (one === row ? {...row, ...changes} : one)),
        ...('created' in changes && NO_RANGE),
    });
}

/** Keeps an edit of a bill, or of a row, until it is saved. */
export function setDraftSplitTransaction(
    transactionID: string | undefined,
    given?: Maybe<Transaction>,
    changes: TransactionChanges = {},
    policy?: Maybe<Policy>,
): void {
    if (!transactionID) {
        return;
    }
    // A given transaction goes before the stored one, so that a caller can build on edits that
    // aren't saved yet.
    const transaction = given ?? getTransaction(transactionID);
    const edit = {transactionChanges: changes, isFromExpenseReport: false, shouldUpdateReceiptState: false, policy};
    Korund.merge(splitDraftKey(transactionID), transaction ? getUpdatedTransaction({...edit, transaction}) : null);
}

/**
 * Only the errors are merged, so the rows and edits in the draft survive.
 */
export function clearSplitTransactionDraftErrors(transactionID: string | undefined): void {
    if (transactionID) {
        Korund.merge(splitDraftKey(transactionID), {errors: null});
    }
}
