import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, ReportAction} from '@/types';
import {type ActionsOrList, getLinkedTransactionID, getOriginalMessage, listActions} from '../facts/accessors';
import {getSendMoneyFlowAction, isIOUActionMatchingTransactionList} from '../facts/expenseActions';
import {getIOUActionType, isCreatedAction, isPayAction, isSentMoneyReportAction, isTransactionThread} from '../facts/kinds';
import {getSortedReportActions} from '../facts/order';
import {isDeletedAction} from '../facts/states';

const {CREATE, SPLIT, TRACK, PAY} = CONST.IOU.REPORT_ACTION_TYPE;
const {TYPE} = CONST.REPORT;

/** What stands for an expense of the report. Approving or deleting one doesn't. */
const EXPENSE_TYPES: readonly unknown[] = [CREATE, SPLIT, TRACK, PAY];

const REPORTS_WITH_EXPENSES: readonly unknown[] = [TYPE.IOU, TYPE.EXPENSE, TYPE.INVOICE];

/** The action of a report's one expense. Such a report is shown as that expense. */
export function getOneTransactionThreadReportAction(
    report: Maybe<Pick<Report, 'type'>>,
    chatReport: Maybe<Report>,
    actions: ActionsOrList,
    isOffline?: boolean,
    transactionIDs?: readonly string[],
): ReportAction | undefined {
    if (!REPORTS_WITH_EXPENSES.includes(report?.type)) {
        return undefined;
    }
    const sentMoney = getSendMoneyFlowAction(actions, chatReport);
    if (sentMoney?.childReportID) {
        return sentMoney;
    }
    // Until the server has confirmed a deletion, the report counts as one with several expenses. The connection is asked
    // for last, so that losing it has only those reports computed again in which a deletion waits.
    const isDeletionWaiting = (action: ReportAction) =>
        action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && (isOffline ?? !!Korund.getField(KORUNDKEYS.NETWORK, 'isOffline'));
    const [action, ...others] = listActions(actions).filter(
        (candidate) =>
            EXPENSE_TYPES.includes(getIOUActionType(candidate)) &&
            isIOUActionMatchingTransactionList(candidate, transactionIDs, true) &&
            (!isPayAction(candidate) || isSentMoneyReportAction(candidate)) &&
            !!getLinkedTransactionID(candidate) &&
            (!isDeletedAction(candidate) || isDeletionWaiting(candidate)),
    );
    const isOnlyOne = others.length === 0 && (transactionIDs?.length ?? 0) <= 1;
    return isOnlyOne && !isDeletedAction(action) && !getOriginalMessage(action)?.deleted ? action : undefined;
}

export function getOneTransactionThreadReportID(...parameters: Parameters<typeof getOneTransactionThreadReportAction>): string | undefined {
    return getOneTransactionThreadReportAction(...parameters)?.childReportID;
}

/** The stored thread of a report's one expense, which is read and shown together with the report. */
export function getOneTransactionThreadReport(report: Maybe<Report>): Report | undefined {
    if (!report || !REPORTS_WITH_EXPENSES.includes(report.type)) {
        return undefined;
    }
    return getReport(getOneTransactionThreadReportID(report, getReport(report.chatReportID), getAllReportActions(report.reportID)));
}

/** The actions of a report with one expense and those of the expense's thread as one list, the newest first. */
export function getCombinedReportActions(
    reportActions: readonly ReportAction[],
    transactionThreadReportID: Maybe<string>,
    threadActions: readonly ReportAction[],
    reportID?: string,
): readonly ReportAction[] {
    if (!transactionThreadReportID || reportActions.some(isSentMoneyReportAction)) {
        return reportActions;
    }
    const ofReport = reportActions.find(isCreatedAction);
    const ofThread = threadActions.find(isCreatedAction);
    const isReportOlder = !!ofReport && !!ofThread && ofThread.created > ofReport.created;
    const withoutCreation = (actions: readonly ReportAction[]) => actions.filter((action) => !isCreatedAction(action));
    const joined = isReportOlder
        ? [...reportActions, ...withoutCreation(threadActions)]
        : [...(ofThread ? withoutCreation(reportActions) : reportActions), ...threadActions];

    // The expense itself stands at the top of the page, so its action would show it twice.
    const hiddenTypes: readonly unknown[] = getReport(reportID)?.chatType === CONST.REPORT.CHAT_TYPE.SELF_DM ? [CREATE] : [CREATE, TRACK];
    return getSortedReportActions(
        joined.filter((action) => !hiddenTypes.includes(getIOUActionType(action))),
        true,
    );
}

/** The action of the expense that a report is shown as: a thread's own, or the only one of an expense report. */
export function getExpenseShownIn(report: Maybe<Report>): ReportAction | undefined {
    if (report && REPORTS_WITH_EXPENSES.includes(report.type)) {
        const hasOthers = (report.transactionCount ?? 0) > 1;
        return hasOthers ? undefined : getOneTransactionThreadReportAction(report, getReport(report.chatReportID), getAllReportActions(report.reportID));
    }
    const parentAction = getReportAction(report?.parentReportID, report?.parentReportActionID);
    return isTransactionThread(parentAction) ? parentAction : undefined;
}
