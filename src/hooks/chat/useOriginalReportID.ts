/*
 * Finds the report under which an action is stored, as a chat can show actions that are kept
 * elsewhere. The report's own actions are tried first, then the case that the report is the
 * action's thread, and last the thread of a single expense. That thread's ID is worked out only
 * when the first two have failed, and its actions are then read to confirm it.
 */
import {CONST} from '@/CONST';
import {useTransactionsAndViolationsForReport} from '@/hooks/expenses/useTransactionsAndViolationsForReport';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getOneTransactionThreadReportID, withDEWRoutedActionsObject} from '@/libs/model/ReportActionsUtils';
import {getAllNonDeletedTransactions} from '@/libs/model/TransactionUtils';
import type {ReportAction} from '@/types';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

/**
 * Defined once, so that each render hands the store the same selector.
 */
const READ_WITH_ROUTED_ACTIONS = {selector: withDEWRoutedActionsObject};

/** The report that really holds an action: the one that shows it, its parent, or the thread of its only expense. */
export function useOriginalReportID(reportID: string | undefined, reportAction: Pick<ReportAction, 'reportActionID' | 'childReportID'> | undefined) {
    const [reportActions] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, toMemberID(reportID)), READ_WITH_ROUTED_ACTIONS);
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(reportID)));
    const [chatReport] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(report?.chatReportID)));
    const {transactions} = useTransactionsAndViolationsForReport(reportID);
    const {isOffline} = useNetwork();

    const actionID = reportAction?.reportActionID;
    const isInReport = !!actionID && !!reportActions?.[actionID];
    const isThreadOfAction = !!reportAction?.childReportID && String(reportAction.childReportID) === reportID;
    const mayBeInThread = !!reportID && !!actionID && !isInReport && !isThreadOfAction;
    const type = report?.type;

    const threadID = useComputed(() => {
        if (!mayBeInThread) {
            return undefined;
        }
        // An expense pending deletion is kept only while offline. If one of two is being deleted,
        // two IDs go on offline but a single one online, and that one can have the thread.
        const transactionIDs = getAllNonDeletedTransactions(transactions, Object.values(reportActions ?? {}))
            .filter(({pendingAction}) => isOffline || pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE)
            .map(({transactionID}) => transactionID);
        return getOneTransactionThreadReportID({type}, chatReport, reportActions, isOffline, transactionIDs);
    }, [mayBeInThread, transactions, chatReport, isOffline, type, reportActions]);
    const [threadActions] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, toMemberID(threadID)));

    // A missing or empty report ID ends as undefined.
    if (!reportID || isInReport) {
        return reportID || undefined;
    }
    // The report hangs from the action, so the action itself is stored one level up.
    if (isThreadOfAction) {
        return report?.parentReportID;
    }
    // A thread ID alone isn't enough: until the thread's stored actions contain this one, the
    // answer stays undefined.
    return actionID && threadActions?.[actionID] ? threadID : undefined;
}
