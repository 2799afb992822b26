/** What is done to many expenses of the results at once. Holds are ended by `unholdRequest`, and expenses moved by `changeTransactionsReport`. */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {prepareRejectMoneyRequestData, rejectMoneyRequest} from '@/libs/actions/IOU/reject';
import {mergeSnapshotUpdate} from '@/libs/actions/IOU/searchUpdate';
import {mergeActionUpdate} from '@/libs/actions/Report/actionUpdates';
import {isDelayedSubmissionEnabled} from '@/libs/model/PolicyUtils';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {generateReportID, getParsedComment} from '@/libs/model/ReportUtils';
import {readTransactionEntry} from '@/libs/model/SearchUIUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {navigationRef} from '@/libs/Navigation/navigationRef';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getTransaction} from '@/libs/records/transactions';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {Errors, Maybe, Policy, Report} from '@/types';
import {listHashesWith} from './followStore';
import {forgetRefusal, getKorundLoadingData} from './requests';

const {SNAPSHOT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

function clearingErrors(hash: number | undefined) {
    const {optimisticData = [], finallyData = []} = hash === undefined ? {} : getKorundLoadingData(hash);
    return {optimisticData, finallyData};
}

/** Also in other results, since the expenses of a group lie in those of its own search. */
function changeRow(hash: number, transactionID: string, change: {errors?: Errors | null; pendingAction?: typeof DELETE | null}) {
    if (!change.errors) {
        forgetRefusal(memberKey(TRANSACTION, transactionID));
    }
    const isFound = readTransactionEntry(Korund.get(memberKey(SNAPSHOT, hash))?.data, transactionID);
    const hashes = new Set([...(isFound ? [hash] : []), ...listHashesWith(transactionID)]);
    return [...hashes].map((found) => mergeSnapshotUpdate(found, {[memberKey(TRANSACTION, transactionID)]: change}));
}

/** Closes the error that a row shows of its expense. */
export function clearExpenseErrorsOnSearch(hash: number, transactionID: string): void {
    const stored = getTransaction(transactionID) ? [mergeUpdate(memberKey(TRANSACTION, transactionID), {errors: null})] : [];
    Korund.update([...stored, ...changeRow(hash, transactionID, {errors: null})]);
}

/** All of them are held, or none. The holds show when the server has answered. */
export function holdMoneyRequestOnSearch(hash: number, transactionIDList: readonly string[], comment: string): void {
    const counts = transactionIDList.flatMap((transactionID) => {
        const reportID = getTransaction(transactionID)?.reportID;
        const action = getIOUActionForReportID(reportID, transactionID);
        return reportID && action
            ? [mergeActionUpdate(reportID, action.reportActionID, {childVisibleActionCount: (action.childVisibleActionCount ?? 0) + 1})]
            : [];
    });
    const errors = getMicroSecondKorundErrorWithTranslationKey('iou.error.genericHoldExpenseFailureMessage');
    const failureData = transactionIDList.flatMap((transactionID) => changeRow(hash, transactionID, {errors}));
    const {optimisticData, finallyData} = clearingErrors(hash);
    write(
        WRITE_COMMANDS.HOLD_MONEY_REQUEST_ON_SEARCH,
        {hash, transactionIDList: [...transactionIDList], comment: getParsedComment(comment)},
        {...joinUpdateLists({optimisticData, failureData}, takenBack(counts)), finallyData},
    );
}

/** Each by itself, so that one that has to stay doesn't keep the others. Its row comes back and says so. */
export function deleteMoneyRequestOnSearch(hash: number, transactionIDList: readonly string[]): void {
    const errors = getMicroSecondKorundErrorWithTranslationKey('iou.error.genericDeleteFailureMessage');
    for (const transactionID of transactionIDList) {
        const {optimisticData, finallyData} = clearingErrors(hash);
        write(
            WRITE_COMMANDS.DELETE_MONEY_REQUEST_ON_SEARCH,
            {hash, transactionIDList: [transactionID]},
            {
                optimisticData: [...optimisticData, ...changeRow(hash, transactionID, {pendingAction: DELETE, errors: null})],
                failureData: changeRow(hash, transactionID, {pendingAction: null, errors}),
                finallyData,
            },
        );
    }
}

/** Sends a whole report back to its submitter, with the reason on each of these expenses. */
export function rejectMoneyRequestInBulk(reportID: string, comment: string, policy: Maybe<Policy>, transactionIDs: readonly string[], hash?: number): void {
    const rejections = transactionIDs.flatMap(
        (transactionID) => prepareRejectMoneyRequestData(transactionID, reportID, comment, policy, undefined, true) ?? [],
    );
    if (rejections.length === 0) {
        return;
    }
    const actionIDs = rejections.map(({parameters: {transactionID, rejectedActionReportActionID, rejectedCommentReportActionID}}) => [
        transactionID,
        {rejectedActionReportActionID, rejectedCommentReportActionID},
    ]);
    const {optimisticData, finallyData} = clearingErrors(hash);
    write(
        WRITE_COMMANDS.REJECT_MONEY_REQUEST_IN_BULK,
        {reportID, comment: getParsedComment(comment), transactionIDToRejectReportAction: JSON.stringify(Object.fromEntries(actionIDs))},
        {...joinUpdateLists({optimisticData}, ...rejections), finallyData},
    );
}

/** Where to go from a report that has nothing left to look at. */
function findRouteAway({chatReportID}: Report): string | undefined {
    const area = isSearchTopmostFullScreenRoute()
        ? navigationRef.getRootState()?.routes.findLast(({name}) => name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR)
        : undefined;
    const page = area?.state?.routes.at(-1);
    if (page?.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT) {
        return page.params && 'backTo' in page.params && typeof page.params.backTo === 'string' ? page.params.backTo : undefined;
    }
    // The area has no state of its own until somebody has moved in it, and begins with the search page.
    return area ? undefined : ROUTES.REPORT_WITH_ID.getRoute(chatReportID);
}

/** Gives the route to show afterwards, if that is another. */
export function rejectMoneyRequestsOnSearch(
    hash: number | undefined,
    selectedTransactions: Readonly<Record<string, {reportID?: string}>>,
    comment: string,
): string | undefined {
    const idsByReport = new Map<string | undefined, string[]>();
    for (const [transactionID, {reportID}] of Object.entries(selectedTransactions)) {
        idsByReport.set(reportID, [...(idsByReport.get(reportID) ?? []), transactionID]);
    }
    let route: string | undefined;
    for (const [reportID, transactionIDs] of idsByReport) {
        const report = getReport(reportID);
        if (!report) {
            continue;
        }
        const policy = getPolicy(report.policyID);
        // Not by the report's own count: a deletion has lowered that already.
        const isWhole = getReportTransactions(reportID).every(
            (expense) => isTransactionPendingDelete(expense) || transactionIDs.includes(expense.transactionID),
        );
        if (isWhole && isDelayedSubmissionEnabled(policy)) {
            rejectMoneyRequestInBulk(report.reportID, comment, policy, transactionIDs, hash);
            continue;
        }
        const sharedRejectedToReportID = generateReportID();
        for (const transactionID of transactionIDs) {
            rejectMoneyRequest(transactionID, report.reportID, comment, policy, {sharedRejectedToReportID});
        }
        route = isWhole && idsByReport.size === 1 ? findRouteAway(report) : undefined;
    }
    return route;
}
