/*
 * Folds a report made on this device into the one the server already had, and moves the screen
 * along. `handlePreexistingReport` waits for interactions to end, loads the edit drafts, then
 * offers the switch as a callback with an event or runs it itself. The switch gathers what has to
 * survive, writes it under the existing ID and clears the old ID's records in the same update; the
 * route changes after that. `switching` keeps a report from being scheduled twice while it waits.
 */
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {isMoneyRequestReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import type {ParticipantsToRemove} from '@/libs/network/handlers';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getChildReports, getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Report} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';
import {emitReportEvent} from './reportEvents';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_ACTIONS_PAGES, REPORT_DRAFT_COMMENT, REPORT_METADATA, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** The people in a new report whose account IDs were made up on this device. They go when the server has named the real ones. */
export function prepareKorundDataForCleanUpOptimisticParticipants(reportID: string): ParticipantsToRemove | undefined {
    const participants = getReport(reportID)?.participants;
    if (!participants) {
        return undefined;
    }
    // With participants 12 and 900, of whom just 900 has optimistic details, the removal is {900:
    // null}. The same map serves both the personal details and the participants.
    const madeUp = Object.keys(participants).filter((accountID) => getPersonalDetail(accountID)?.isOptimisticPersonalDetail);
    const removal = Object.fromEntries(madeUp.map((accountID) => [accountID, null]));
    return {settledPersonalDetails: removal, redundantParticipants: removal};
}

/** Moves over what only this device has: typed texts, and comments and expenses that were refused. The server has told the rest. */
function switchReports(reportID: string, existingID: string): void {
    const report = getReport(reportID);
    // A report that is gone has nothing left to move, and its parent link can't be read.
    if (!report) {
        return;
    }
    const {parentReportID, parentReportActionID} = report;
    // The existing report's draft comes first. Drafts "a" and "b" are joined below as "a" and "b"
    // on two lines, while two equal drafts are kept once, through the Set.
    const drafts = [existingID, reportID].map((id) => Korund.get(memberKey(REPORT_DRAFT_COMMENT, id))).filter(Boolean);
    const editDrafts = Korund.get(memberKey(REPORT_ACTIONS_DRAFTS, reportID));
    // An action still being added without an error is left out, and an empty `errors` object
    // counts as no error.
    const refused = listActions(getAllReportActions(reportID)).filter(
        ({pendingAction, errors}) => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && Object.keys(errors ?? {}).length > 0,
    );
    // When the existing report isn't stored yet, the local one is copied under its ID.
    // `preexistingReportID` is cleared in that copy, or it would itself ask to be replaced.
    const isStored = !!getReport(existingID)?.reportID;
    // The copied report still names its made-up people, so their details are dropped just when the
    // existing report is stored with participants of its own.
    const madeUpPeople = isStored ? prepareKorundDataForCleanUpOptimisticParticipants(reportID)?.settledPersonalDetails : undefined;
    // The whole list is built from the old records before the update starts, so clearing them at
    // its end loses nothing gathered here. Child reports and expenses are pointed at the existing
    // ID, and the parent action is touched only while it still links to the old one.
    Korund.update([
        ...(isStored ? [] : [mergeReportUpdate(existingID, {...report, reportID: existingID, preexistingReportID: null})]),
        ...(madeUpPeople ? [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, madeUpPeople)] : []),
        ...refused.map((action) => mergeActionUpdate(existingID, action.reportActionID, {...action, reportID: existingID})),
        ...getChildReports(reportID).map((child) =>
            mergeReportUpdate(child.reportID, {parentReportID: existingID, ...(child.chatReportID && {chatReportID: existingID})}),
        ),
        ...getReportTransactions(reportID).map(({transactionID}) => mergeUpdate(memberKey(TRANSACTION, transactionID), {reportID: existingID})),
        ...(drafts.length ? [setUpdate(memberKey(REPORT_DRAFT_COMMENT, existingID), [...new Set(drafts)].join('\n'))] : []),
        ...(editDrafts ? [mergeUpdate(memberKey(REPORT_ACTIONS_DRAFTS, existingID), editDrafts)] : []),
        ...(parentReportID && parentReportActionID && getReportAction(parentReportID, parentReportActionID)?.childReportID === reportID
            ? // The real one of an expense report has its own preview.
              [mergeActionUpdate(parentReportID, parentReportActionID, isMoneyRequestReport(report) ? null : {childReportID: existingID})]
            : []),
        ...[REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_ACTIONS_PAGES, REPORT_DRAFT_COMMENT, REPORT_METADATA].map((collection) =>
            setUpdate(memberKey<unknown>(collection, reportID), null),
        ),
    ]);
}

/** Reports whose switch is waiting for the screen to come to rest. */
const switching = new Set<string>();

/** Replaces a report that was made on this device by the one that the server had already. */
export function handlePreexistingReport(report: Maybe<Report>): void {
    const {reportID, preexistingReportID} = report ?? {};
    // A report without `preexistingReportID` has nothing to be replaced by.
    if (!reportID || !preexistingReportID || switching.has(reportID)) {
        return;
    }
    switching.add(reportID);
    runAfterInteractions(async () => {
        // `switchReports` reads the edit drafts synchronously with `Korund.get`, so they are
        // loaded beforehand.
        await Korund.load([memberKey(REPORT_ACTIONS_DRAFTS, reportID)]);
        switching.delete(reportID);
        // The data moves before the route does, so the screen that opens finds the report under
        // its new ID.
        const callback = () => {
            switchReports(reportID, preexistingReportID);
            Navigation.replaceReport(reportID, preexistingReportID);
        };
        // The callback goes out with the event, so that whoever takes it can choose the moment. A
        // falsy result means it must run here, or the switch would not happen.
        if (!emitReportEvent('switchToPreExistingReport_', reportID, {preexistingReportID, callback})) {
            callback();
        }
    });
}
