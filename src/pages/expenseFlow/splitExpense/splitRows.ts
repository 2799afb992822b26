/*
 * Turns the entries of a split draft into rows that are ready to show, with caption, details,
 * share and lock. The entries and the whole amount come from the draft, while the status in the
 * caption is looked up in the stored transaction and report of the part. The small text helpers
 * return an empty string for what should not be seen, and joining leaves such pieces out.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {listSplitParts, toSavedDescription} from '@/libs/actions/IOU';
import {getDecodedCategoryName, isCategoryMissing} from '@/libs/model/CategoryUtils';
import {calculateSplitPercentagesFromAmounts} from '@/libs/model/IOURequestUtils';
import {getCleanedTagName} from '@/libs/model/PolicyUtils';
import {getReportOrDraftReport, getShownState, isPaid, isReportApproved} from '@/libs/model/ReportUtils';
import {isManagedCardTransaction} from '@/libs/model/TransactionUtils';
import {getTransaction} from '@/libs/records/transactions';
import {formatDay} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {SplitExpense, Transaction} from '@/types';
import {isEntryEditable, listEntries} from './splitRules';
import type {SplitRow} from './types';

/**
 * Empty and undefined pieces go before joining, so no separator is left hanging: "Lunch", "" and
 * "Tag" give "Lunch • Tag".
 */
const joinPieces = (pieces: ReadonlyArray<string | undefined>) => pieces.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);

/**
 * Two constants stand in the data where no real merchant is known. They become empty here, so that
 * a view can test for a merchant by its truthiness.
 */
export const getShownMerchant = (merchant = '') =>
    merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT || merchant === CONST.TRANSACTION.DEFAULT_MERCHANT ? '' : merchant;

export const getShownCategory = (category = '') => (isCategoryMissing(category) ? '' : getDecodedCategoryName(category));

export function getShownDescription(description: string | undefined, originalID: string): string {
    // An empty description returns before any lookup. Otherwise the original and its stored parts
    // are both handed over, and the HTML is turned into plain text last.
    return description ? Parser.htmlToText(toSavedDescription(description, [getTransaction(originalID), ...listSplitParts(originalID)])) : '';
}

/**
 * The first match wins: cancelled, then approved, then paid. A report that is both approved and
 * paid is thus captioned as approved.
 */
function getStatusKey(transactionID: string) {
    const report = getReportOrDraftReport(getTransaction(transactionID)?.reportID);
    if (report?.isCancelledIOU) {
        return 'iou.canceled';
    }
    const shown = getShownState(report);
    if (isReportApproved({report: shown})) {
        return 'iou.approved';
    }
    return isPaid(shown) ? 'iou.settledLedgerra' : undefined;
}

function getCaption({created, transactionID}: SplitExpense, original: Transaction, translate: Translate): string {
    const statusKey = getStatusKey(transactionID);
    // Card or cash is read from the original, the status from the part itself. An approved part
    // reads "Mar 1, 2020 • Cash • Approved".
    return joinPieces([formatDay(created), translate(isManagedCardTransaction(original) ? 'iou.card' : 'iou.cash'), statusKey && translate(statusKey)]);
}

/** @param openedID the part from which the user has come */
export function buildSplitRows(draft: Transaction, original: Transaction, openedID: string | undefined, translate: Translate): SplitRow[] {
    const entries = listEntries(draft);
    // Reckoned for all entries at once and matched by index below, so the entries must not be
    // filtered or sorted in between.
    const percentages = calculateSplitPercentagesFromAmounts(
        entries.map(({amount}) => amount),
        draft.amount,
    );
    // The entry is spread first, so that the shown merchant replaces the stored one. Without an
    // opened part no row is selected.
    return entries.map((entry, index) => ({
        ...entry,
        keyForList: entry.transactionID,
        place: index + 1,
        headerText: getCaption(entry, original, translate),
        detailsText: joinPieces([
            getShownDescription(entry.description, original.transactionID),
            getShownCategory(entry.category),
            getCleanedTagName(entry.tags?.[0] ?? ''),
        ]),
        merchant: getShownMerchant(entry.merchant),
        originalAmount: draft.amount,
        currency: draft.currency,
        percentage: percentages[index] ?? 0,
        isSelected: entry.transactionID === openedID,
        isEditable: isEntryEditable(entry),
    }));
}
