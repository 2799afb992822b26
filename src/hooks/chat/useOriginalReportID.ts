import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useTransactionsAndViolationsForReport} from '@/hooks/expenses/useTransactionsAndViolationsForReport';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getOneTransactionThreadReportID, withDEWRoutedActionsObject} from '@/libs/model/ReportActionsUtils';
import {getAllNonDeletedTransactions} from '@/libs/model/TransactionUtils';
import type {ReportAction} from '@/types';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

const READ_OPTIONS = {canBeMissing: true};
const READ_WITH_ROUTED_ACTIONS = {canBeMissing: true, selector: withDEWRoutedActionsObject};

/** The report that really holds an action: the one that shows it, its parent, or the thread of its only expense. */
export function useOriginalReportID(reportID: string | undefined, reportAction: Pick<ReportAction, 'reportActionID' | 'childReportID'> | undefined) {
    const [reportActions] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, toMemberID(reportID)), READ_WITH_ROUTED_ACTIONS);
    const [report] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(reportID)), READ_OPTIONS);
    const [chatReport] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(report?.chatReportID)), READ_OPTIONS);
    const {transactions} = useTransactionsAndViolationsForReport(reportID);
    const {isOffline} = useNetwork();

    const actionID = reportAction?.reportActionID;
    const isInReport = !!actionID && !!reportActions?.[actionID];
    const isThreadOfAction = !!reportAction?.childReportID && String(reportAction.childReportID) === reportID;
    const mayBeInThread = !!reportID && !!actionID && !isInReport && !isThreadOfAction;
    const type = report?.type;

    const threadID = useMemo(() => {
        if (!mayBeInThread) {
            return undefined;
        }
        const transactionIDs = getAllNonDeletedTransactions(transactions, Object.values(reportActions ?? {}))
            .filter(({pendingAction}) => isOffline || pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE)
            .map(({transactionID}) => transactionID);
        return getOneTransactionThreadReportID({type}, chatReport, reportActions, isOffline, transactionIDs);
    }, [mayBeInThread, transactions, chatReport, isOffline, type, reportActions]);
    const [threadActions] = useKorundWithSnapshot(memberKey(REPORT_ACTIONS, toMemberID(threadID)), READ_OPTIONS);

    if (!reportID || isInReport) {
        return reportID || undefined;
    }
    if (isThreadOfAction) {
        return report?.parentReportID;
    }
    return actionID && threadActions?.[actionID] ? threadID : undefined;
}
