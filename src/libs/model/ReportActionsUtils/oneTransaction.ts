import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import type {Report, ReportAction, ReportActions} from '@/types';
import {getOriginalMessage, isDeletedAction, isMoneyRequestAction} from './accessors';

type MaybeActions = ReportActions | readonly ReportAction[] | null | undefined;

const {REPORT_ACTION_TYPE} = CONST.IOU;
const {TYPE} = CONST.REPORT;

/** What stands for an expense of the report. Approving or deleting one doesn't. */
const EXPENSE_TYPES: readonly unknown[] = [REPORT_ACTION_TYPE.CREATE, REPORT_ACTION_TYPE.SPLIT, REPORT_ACTION_TYPE.TRACK, REPORT_ACTION_TYPE.PAY];

const REPORTS_WITH_EXPENSES: readonly unknown[] = [TYPE.IOU, TYPE.EXPENSE, TYPE.INVOICE];

function listActions(actions: MaybeActions): ReportAction[] {
    return Object.values(actions ?? {}).filter(Boolean);
}

/** The payment by which somebody sent money to another person without an expense before it. */
export function getSendMoneyFlowAction(actions: MaybeActions, chatReport: Report | null | undefined): ReportAction | undefined {
    const [action, ...others] = listActions(actions).filter(isMoneyRequestAction);
    const isThread = !!chatReport?.parentReportID && !!chatReport.parentReportActionID;
    const isPlainChat = chatReport?.type === TYPE.CHAT && !chatReport.chatType && !isThread;
    return isPlainChat && others.length === 0 && getOriginalMessage(action)?.type === REPORT_ACTION_TYPE.PAY ? action : undefined;
}

/** The action of a report's one expense. Such a report is shown as that expense. */
export function getOneTransactionThreadReportAction(
    report: Pick<Report, 'type'> | null | undefined,
    chatReport: Report | null | undefined,
    actions: MaybeActions,
    isOffline = false,
    transactionIDs?: readonly string[],
): ReportAction | undefined {
    if (!REPORTS_WITH_EXPENSES.includes(report?.type)) {
        return undefined;
    }
    const sentMoney = getSendMoneyFlowAction(actions, chatReport);
    if (sentMoney?.childReportID) {
        return sentMoney;
    }
    const isExpense = (action: ReportAction) => {
        const message = isMoneyRequestAction(action) ? getOriginalMessage(action) : undefined;
        const isPayment = message?.type === REPORT_ACTION_TYPE.PAY;
        return (
            !!message?.IOUTransactionID &&
            EXPENSE_TYPES.includes(message.type) &&
            (!isPayment || !!message.IOUDetails) &&
            (!transactionIDs || transactionIDs.includes(message.IOUTransactionID)) &&
            // Until the server has confirmed a deletion, the report counts as one with several expenses.
            (!isDeletedAction(action) || (isOffline && action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE))
        );
    };
    const [action, ...others] = listActions(actions).filter(isExpense);
    const isOnlyOne = others.length === 0 && (transactionIDs?.length ?? 0) <= 1;
    return isOnlyOne && action && !isDeletedAction(action) ? action : undefined;
}

export function getOneTransactionThreadReportID(...parameters: Parameters<typeof getOneTransactionThreadReportAction>): string | undefined {
    return getOneTransactionThreadReportAction(...parameters)?.childReportID;
}

/** The thread of a report's one expense, which is read and shown together with the report. */
export function getOneTransactionThreadReport(report: Report, reports: Collection<Report>, reportActions: Collection<ReportActions>): Report | undefined {
    const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
    const chatReport = report.chatReportID ? reports[memberKey(REPORT, report.chatReportID)] : undefined;
    const threadID = getOneTransactionThreadReportID(report, chatReport, reportActions[memberKey(REPORT_ACTIONS, report.reportID)]);
    return threadID ? reports[memberKey(REPORT, threadID)] : undefined;
}
