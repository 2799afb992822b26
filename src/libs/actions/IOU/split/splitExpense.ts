/*
 * Saves the rows of a split as real expenses and leaves the page. updateSplitTransactions compares
 * the rows with the existing parts by transaction ID, and from that adds, changes or removes
 * parts. Each step records its local changes in one Ledger, whose finished data goes out with a
 * single request. On the first split the original is also put aside, after the new parts are made,
 * since its thread passes to the first of them. The flow function saves first and then navigates.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {buildOptimisticIOUReportAction, findSelfDMReportID, getReportOrDraftReport, isExpenseReport} from '@/libs/model/ReportUtils';
import {
    apportionTax,
    buildPart,
    changePart,
    getAmountToSplit,
    getCurrency,
    getModelOfParts,
    getStoredAmount,
    isSplitOriginal,
    type PartEntry,
    pickThreadFields,
} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Report, ReportAction, SplitExpense, Transaction} from '@/types';
import {Ledger} from '../editExpense/Ledger';
import {findPlace, isDebt} from '../editExpense/place';
import {leavePlace, removeExpense, unlinkDuplicates} from '../editExpense/steps';
import type {PolicyParams} from '../newExpense/types';
import {toSavedDescription} from './splitDraft';
import {listSplitParts} from './splitRow';

const {SPLIT_REPORT_ID, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/**
 * Apart from transactionData, everything here is handed to the Ledger as it is.
 */
export type SplitSave = PolicyParams & {
    /** The report is the one that takes new parts. */
    transactionData: {reportID: string; originalTransactionID: string; splitExpenses: SplitExpense[]};
    searchContext?: {clearSelectedTransactions?: (hash: undefined, shouldTurnOffSelectionMode: boolean) => void};
    /** The action of the expense that the page was opened from. */
    firstIOU?: Maybe<ReportAction>;
};

/** The ID of the action that a new part stands with. */
function addPart(ledger: Ledger, part: Omit<Transaction, 'reportID'>, spent: number, report: Report | undefined): string {
    // Without a report the part is a tracked expense: its action has the type TRACK and goes to
    // the user's chat with themselves, and the part itself is marked as unreported.
    const {transactionID, currency} = part;
    const action = buildOptimisticIOUReportAction({
        transactionID,
        currency,
        type: report ? CREATE : TRACK,
        amount: spent,
        comment: Parser.htmlToText(part.comment?.comment ?? ''),
        participants: [],
        iouReportID: report?.reportID,
        isPersonalTrackingExpense: !report,
    });
    // The part shares the pending state and creation time of its action, so that the two agree.
    ledger.putPendingExpense({...part, reportID: report?.reportID ?? UNREPORTED_REPORT_ID, pendingAction: action.pendingAction, inserted: action.created});
    // An approver may split it, but it stays the expense of who has spent the money.
    const actorAccountID = report?.ownerAccountID ?? getCurrentUserAccountID();
    ledger.addAction(report?.reportID ?? findSelfDMReportID() ?? '', {...action, actorAccountID});
    return action.reportActionID;
}

/** The original leaves its report as a deleted expense does, but is kept: it tells what the parts have to make up. */
function putAside(ledger: Ledger, original: Transaction, firstPartActionID: string | undefined): void {
    const {transactionID} = original;
    // Read before leavePlace below, while the original still stands with its action in the report.
    const {action, placeID} = findPlace(original);
    // Comments on the original would be lost from view with its action. The first part's action
    // takes over the thread fields, and the thread's report, if it is loaded, is pointed back at
    // that action.
    if (action?.childReportID && placeID && firstPartActionID) {
        ledger.change(mergeActionUpdate(placeID, firstPartActionID, pickThreadFields(action)));
        ledger.change(...(getReport(action.childReportID) ? [mergeReportUpdate(action.childReportID, {parentReportActionID: firstPartActionID})] : []));
    }
    unlinkDuplicates(ledger, transactionID);
    leavePlace(ledger, original, {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE});
    // Follows leavePlace, so that the original ends under the split report's ID, where later saves
    // can still read its amount.
    ledger.putExpense({...original, reportID: SPLIT_REPORT_ID});
    ledger.putViolations(transactionID, []);
    // The original is kept, so its pending mark has to go once the server has accepted the split.
    ledger.onSuccess(mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {pendingAction: null}));
}

/** Makes the parts of an expense what the rows say: new ones come, changed ones follow, and those without a row go. */
export function updateSplitTransactions({transactionData, ...given}: SplitSave): void {
    const {originalTransactionID, splitExpenses} = transactionData;
    const original = getTransaction(originalTransactionID);
    // An empty list writes nothing; it doesn't mean that all parts should go.
    if (!original || splitExpenses.length === 0) {
        return;
    }
    // On the first split the parts stay in the original's own report. Later the original no longer
    // lies there, so the caller has to name the report.
    const isFirstSplit = !isSplitOriginal(original);
    const report = getReport(isFirstSplit ? original.reportID : transactionData.reportID);
    const parts = listSplitParts(originalTransactionID);
    const entries = splitExpenses.map(({amount, category, created, description, merchant, tags, transactionID}): PartEntry => {
        // A row may show the saved description of the original or of any part, so all of them are
        // checked before it is parsed as typed text.
        return {amount, category, created, merchant, transactionID, tag: tags?.[0], description: toSavedDescription(description, [original, ...parts])};
    });
    // The taxes come in the order of the entries and are matched to them by index below.
    const taxes = apportionTax(original, entries, parts);
    const model = getModelOfParts(original, parts);
    const ledger = new Ledger(given);
    const removed = parts.filter((part) => !entries.some(({transactionID}) => transactionID === part.transactionID));
    // Collects what this save really affects. Removed parts count from the start, and new and
    // changed ones join in the loop.
    const touchedIDs = new Set(removed.map(({transactionID}) => transactionID));
    let areSharesKept = removed.length === 0;

    const splits = entries.map((entry, index) => {
        const tax = taxes[index] ?? 0;
        const part = parts.find(({transactionID}) => transactionID === entry.transactionID);
        const changed = part && changePart({original, part, entry, tax, isDebt: isDebt(part)});
        // Holds only while every row belongs to an existing part with its stored amount. One new
        // or removed part, or one other amount, ends it for good.
        areSharesKept &&= !!part && (!changed || changed.amount === getStoredAmount(part));
        if (!part || changed) {
            touchedIDs.add(entry.transactionID);
        }
        if (changed) {
            ledger.putPendingExpense(changed);
        }
        // Only a new part gets an action, so an ID here also marks the part as new in the request.
        return {...entry, reportActionID: part ? undefined : addPart(ledger, buildPart(model, entry, tax), entry.amount, report)};
    });
    // Rows that match the parts exactly need no request. Nothing has been written so far, so the
    // ledger can simply be dropped.
    if (touchedIDs.size === 0) {
        return;
    }
    for (const part of removed) {
        removeExpense(ledger, part);
    }
    // Has to come after the loop, which makes the action that takes over the thread.
    if (isFirstSplit) {
        putAside(ledger, original, splits[0]?.reportActionID);
    }
    // An error needs an expense that was there before this save. That is the first existing part,
    // or the original on a first split.
    const [shown = original] = parts;
    ledger.showErrorOn(shown.transactionID, 'iou.error.genericEditFailureMessage');
    // With parts of 600 and 400, a new description on the second sends that one alone. Changing
    // them to 700 and 300 sends both.
    write(
        WRITE_COMMANDS.SPLIT_TRANSACTION,
        {
            transactionID: originalTransactionID,
            amount: getAmountToSplit(original),
            currency: getCurrency(original),
            reportID: report?.reportID,
            // Amounts belong together. Without a change of these, the other parts are left as somebody else may have made them meanwhile.
            splits: JSON.stringify(areSharesKept ? splits.filter(({transactionID}) => touchedIDs.has(transactionID)) : splits),
            removedTransactionIDList: removed.map(({transactionID}) => transactionID),
        },
        ledger.finish(),
    );
}

/** Saves the split page and leaves it. The thread that it was opened from may have gone with its part, or is that of another expense now. */
export function updateSplitTransactionsFromSplitExpensesFlow(save: SplitSave): void {
    updateSplitTransactions(save);
    const report = getReportOrDraftReport(save.transactionData.reportID);
    // Looked up before the dismissal below changes the navigation state.
    const threadScreenKey = Navigation.getReportRouteByID(save.firstIOU?.childReportID)?.key;
    save.searchContext?.clearSelectedTransactions?.(undefined, true);
    // From the search page, or without a parent chat, closing is enough. Otherwise the user lands
    // in the expense report itself, or in the parent chat if the report is of another kind.
    if (isSearchTopmostFullScreenRoute() || !report?.parentReportID) {
        Navigation.dismissModal();
    } else {
        Navigation.dismissModalWithReport({reportID: isExpenseReport(report) ? report.reportID : report.parentReportID});
    }
    if (threadScreenKey) {
        // Waits for the next frame, so that the dismissal is under way before the old thread's
        // screen is taken from beneath it.
        requestAnimationFrame(() => Navigation.removeScreenByKey(threadScreenKey));
    }
}
