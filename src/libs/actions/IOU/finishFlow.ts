import {runAfterInteractions} from '@/common/runAfterInteractions';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {isMoneyRequestReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportsOfChat} from '@/libs/records/reports';
import type {Report, Transaction} from '@/types';
import {getDraftTransaction, removeDraftTransactions} from './drafts';
import {dismissModalAndOpenReportInInboxTab} from './navigate';
import type {NewExpense} from './newExpense/types';

type Outcome = {iouReport?: Report};

/** By the draft that was confirmed, what has been made of it. */
const confirmed = new WeakMap<Transaction, Map<string, Outcome>>();

/**
 * A draft stays until its pages have left the screen, and its button can be pressed again until then. The same expense is made of it only once.
 *
 * @param entered what tells this expense from the others of its batch
 */
export function createOnce(entered: unknown, create: () => Outcome | undefined): Outcome {
    const draft = getDraftTransaction();
    if (!draft) {
        return create() ?? {};
    }
    const outcomes = confirmed.get(draft) ?? new Map<string, Outcome>();
    const fingerprint = JSON.stringify(entered);
    const outcome = outcomes.get(fingerprint) ?? create() ?? {};
    confirmed.set(draft, outcomes.set(fingerprint, outcome));
    return outcome;
}

/** Not before the pages that show them have gone, and not when another expense has been begun by then. */
export function removeDraftsAfterFlow(): void {
    const draft = getDraftTransaction();
    runAfterInteractions(() => {
        if (getDraftTransaction() === draft) {
            removeDraftTransactions();
        }
    });
}

/** An older draft has taken the expense, and its card stands above those of newer reports. */
function findCardOutOfSight(chatReport: Report, iouReport: Report | undefined): string | undefined {
    const isNewer = (report: Report) => isMoneyRequestReport(report) && (report.created ?? '') > (iouReport?.created ?? '');
    return iouReport?.created && getReportsOfChat(chatReport.reportID).some(isNewer) ? iouReport.parentReportActionID : undefined;
}

/** Leaves the flow for the place where the new expense shows: its report for somebody who was looking at that, else its chat. */
export function finishFlow({chatReport, iouReport}: Pick<NewExpense, 'chatReport' | 'iouReport'>, backToReport?: string): void {
    const reportID = iouReport && iouReport.reportID === Navigation.getTopmostReportId() ? iouReport.reportID : chatReport.reportID;
    const isInChat = !backToReport && reportID === chatReport.reportID;
    removeDraftsAfterFlow();
    dismissModalAndOpenReportInInboxTab(backToReport ?? reportID, isInChat ? findCardOutOfSight(chatReport, iouReport) : undefined);
    notifyNewAction(reportID, getCurrentUserAccountID());
}
