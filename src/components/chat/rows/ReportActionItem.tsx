import {memo} from 'react';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {isEqual} from '@/korund';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getOriginalReportID, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getActionDraft, getReactions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Report, ReportAction} from '@/types';
import {ReportActionItemContentCreated} from './beginning/ReportActionItemContentCreated';
import {PureReportActionItem, type RowFlags, type RowRecords} from './PureReportActionItem';

export type ReportActionItemProps = RowFlags & {
    /** The report in whose list the row stands. */
    reportID: string;
    action: ReportAction;
};

/** A report changes with every message, so a row keeps only what says which kind of report it is. */
function getLastingFields(reportID: string): Report {
    const {type, chatType, policyID, ownerAccountID, chatReportID, parentReportID, parentReportActionID} = getReport(reportID) ?? {};
    return {reportID, type, chatType, policyID, ownerAccountID, chatReportID, parentReportID, parentReportActionID};
}

function readRecords(reportID: string, action: ReportAction): RowRecords {
    const originalReportID = getOriginalReportID(reportID, action) ?? reportID;
    return {
        report: getLastingFields(reportID),
        originalReportID,
        isReportArchived: isReportIDArchived(originalReportID),
        draftMessage: getActionDraft(originalReportID, action.reportActionID),
        emojiReactions: getReactions(action.reportActionID),
        linkedTransactionRouteError: getTransaction(getLinkedTransactionID(action))?.errorFields?.route ?? undefined,
    };
}

function Row({reportID, action, ...flags}: ReportActionItemProps) {
    const records = useComputed(() => readRecords(reportID, action), [reportID, action]);
    return <PureReportActionItem action={action} {...records} {...flags} />;
}

/** One action of a report as a row. It reads what else it needs by itself, and is drawn again only when that changes. */
export const ReportActionItem = memo(function ReportActionItem(props: ReportActionItemProps) {
    return props.action.actionName === CONST.REPORT.ACTIONS.TYPE.CREATED && !props.isOnSearch ? (
        <ReportActionItemContentCreated reportID={props.reportID} shouldHideThreadDividerLine={props.shouldHideThreadDividerLine} isTabStop={props.isTabStop} />
    ) : (
        <Row {...props} />
    );
}, isEqual);
